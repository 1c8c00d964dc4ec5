/*
 * Picks the illustration component for a name sent by the backend and starts it with its entrance
 * animation. A name without an entry in the table draws nothing.
 */
import type { ComponentType } from 'react';
import { AnimationAssets } from '../flow/richChatFlow';
import { Aubergine } from './Aubergine';
import { BananaSkin } from './BananaSkin';
import { EyeBallAnimation } from './EyeBallAnimation';
import { Gavel } from './Gavel';
import type { IllustrationProps } from './illustration';
import { MoshHand } from './MoshHand';
import { PartyPopper } from './PartyPopper';
import { TentacleCup } from './TentacleCup';
import { TentacleNecklace } from './TentacleNecklace';
import { ThumbsUp } from './ThumbsUp';

/**
 * The Record type demands an entry for each of the AnimationAssets, so a name added there without
 * a component fails type checking.
 */
const illustrations: Record<AnimationAssets, ComponentType<IllustrationProps>> = {
  [AnimationAssets.AUBERGINE]: Aubergine,
  [AnimationAssets.BANANA_SKIN]: BananaSkin,
  [AnimationAssets.EYE]: EyeBallAnimation,
  [AnimationAssets.GAVEL]: Gavel,
  [AnimationAssets.MOSH_HAND]: MoshHand,
  [AnimationAssets.PARTY_POPPER]: PartyPopper,
  [AnimationAssets.TENTACLE_CUP]: TentacleCup,
  [AnimationAssets.TENTACLE_NECKLACE]: TentacleNecklace,
  [AnimationAssets.THUMBS_UP_SHAPES]: ThumbsUp,
};

type Props = { name?: AnimationAssets; animationDelay?: number };

/** An illustration by its name; the backend may know more of them. */
export function AnimationAssetSwitcher({ name = '' as AnimationAssets, animationDelay }: Props) {
  // Looks at the table's own keys alone: a name such as 'constructor' would otherwise find an
  // inherited function and be rendered as a component.
  const Illustration = Object.hasOwn(illustrations, name) ? illustrations[name] : undefined;
  return Illustration ? <Illustration animateIn delay={animationDelay} /> : null;
}
