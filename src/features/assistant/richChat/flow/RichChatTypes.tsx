/*
 * Chooses the component that draws one message, by a switch on its type. Some kinds are drawn by
 * components imported here; others go by name through HandedMessage, with props whose shapes are
 * declared in MessageProps; what matches no case becomes a bubble. Kinds that wait for the user
 * report through onActionCompleted with the node their outcome leads to, which the backend may
 * have left empty. As the component is memoized, a message has to be replaced, not altered in
 * place, to be drawn again.
 */
import { memo } from 'react';
import type { Bill } from '@/features/money/bills/billRecord';
import { HandedMessage } from '@/navigation/HandedMessage';
import { useOnOpen } from '@/utils/hooks';
import { DraggableCarousel } from '../answers/DraggableCarousel';
import { MultiSelectQuiz } from '../answers/MultiSelectQuiz';
import { BarChart } from '../charts/BarChart';
import { ConveyorBelt } from '../charts/ConveyorBelt';
import { StackedBarChart } from '../charts/StackedBarChart';
import { AnimationAssetSwitcher } from '../illustrations/AnimationAssetSwitcher';
import { CardCarousel } from '../pictures/CardCarousel';
import { ImageMessage } from '../pictures/ImageMessage';
import { LocalVideo } from '../pictures/LocalVideo';
import { ScrollingTitle } from '../titles/ScrollingTitle';
import { TitleGroup } from '../titles/TitleGroup';
import { FlowBubble } from './FlowBubble';
import { FlowHeading } from './FlowHeading';
import type { ShownMessageProps } from './FlowPlayer';
import { type FlowMessage, type IntroOptions, MessageTypes } from './richChatFlow';

/** Kinds that are drawn elsewhere. */
declare module '@/navigation/feature' {
  // Merged into the interface of the navigation module. The keys have to equal the type strings of
  // the messages, because message.type is passed on as the name.
  interface MessageProps {
    spending_limit: { days?: number | null; onActionCompleted: () => void };
    roundup_intro: IntroOptions;
    transaction_list: FlowMessage<'transaction_list'>;
    tile_preview_carousel: FlowMessage<'tile_preview_carousel'>;
    bill_zwiddle: { bills?: Bill[] | null; onComplete: () => void };
    bill_zwiddle_summary: object;
    bills_carousel: FlowMessage<'bills_carousel'>;
  }
}

/** Draws a message of a flow by its kind. */
export const RichChatTypes = memo(function RichChatTypes(props: ShownMessageProps) {
  const { message, onActionCompleted, additionalParams } = props;
  switch (message.type) {
    case MessageTypes.SPENDING_LIMIT:
      return (
        <HandedMessage
          name={message.type}
          message={{
            days: message.days,
            // The receiver calls this without arguments, so the node to go to is bound here.
            onActionCompleted: () => onActionCompleted(message.onCompleteToNode),
          }}
        />
      );
    // Both outcomes lead on, each to its own node. Options may be null, which becomes an empty
    // list.
    case MessageTypes.DRAGGABLE:
      return (
        <DraggableCarousel
          isQuiz
          hasEyeTarget
          cardHeight={180}
          options={message.options ?? []}
          onReleaseInDropZone={({ correct }) =>
            onActionCompleted(correct ? message.onCorrectToNode : message.onIncorrectToNode)
          }
        />
      );
    // onAnswer comes after the spread, so no field of the message can replace it.
    case MessageTypes.MULTI_SELECT_QUIZ:
      return (
        <MultiSelectQuiz
          {...message}
          onAnswer={isCorrect =>
            onActionCompleted(isCorrect ? message.onCorrectToNode : message.onIncorrectToNode)
          }
        />
      );
    case MessageTypes.HEADING:
      return <FlowHeading {...message} />;
    case MessageTypes.TITLE_GROUP:
      return <TitleGroup animateIn titles={message.titles} additionalParams={additionalParams} />;
    case MessageTypes.SCROLLING_TITLE:
      return <ScrollingTitle {...message} />;
    // Without options nothing is drawn, yet the flow doesn't stall: playFlow sets the timer for
    // the next message whatever is drawn here.
    case MessageTypes.ROUNDUP_INTRO:
      return message.introOptions ? (
        <HandedMessage name={message.type} message={message.introOptions} />
      ) : null;
    // Null from the backend becomes undefined, since default values of props apply to undefined
    // but not to null.
    case MessageTypes.ANIMATION_ASSET:
      return (
        <AnimationAssetSwitcher
          name={message.name ?? undefined}
          animationDelay={message.animationDelay ?? undefined}
        />
      );
    case MessageTypes.IMAGE:
      return <ImageMessage {...message} />;
    case MessageTypes.CARD_CAROUSEL:
      return <CardCarousel cards={message.cards} />;
    case MessageTypes.CONVEYOR_BELT:
      return (
        <ConveyorBelt
          animateIn
          image={message.imageName ?? undefined}
          imageWidth={message.width ?? undefined}
          imageHeight={message.height ?? undefined}
        />
      );
    case MessageTypes.BAR_CHART:
      return <BarChart {...message} />;
    case MessageTypes.STACKED_BAR_CHART:
      return <StackedBarChart {...message} />;
    case MessageTypes.LOCAL_VIDEO:
      return <LocalVideo />;
    // Nothing to draw: playFlow reads the quickReplies of whichever message it shows, and they are
    // offered apart from the messages.
    case MessageTypes.QUICK_REPLIES_GROUP:
      return null;
    case MessageTypes.BILL_ZWIDDLE: {
      // Shared by the game and its fallback, so the flow goes on at the same node whether the game
      // is played or skipped.
      const onComplete = () => onActionCompleted(message.onCompleteToNode);
      return (
        <HandedMessage
          name={message.type}
          message={{ bills: message.bills, onComplete }}
          fallback={<Skipped onSkip={onComplete} />}
        />
      );
    }
    case MessageTypes.BILL_ZWIDDLE_SUMMARY:
    case MessageTypes.BILLS_CAROUSEL:
    case MessageTypes.TRANSACTION_LIST:
    case MessageTypes.TILE_PREVIEW_CAROUSEL:
      return <HandedMessage name={message.type} message={message} />;
    // Takes in kinds this app doesn't know as well as chat bubbles, hence the cast.
    default:
      return (
        <FlowBubble message={message as FlowMessage<'chat_bubble'>} onActionCompleted={onActionCompleted} />
      );
  }
});

/** In the place of a game that can't be played: the flow goes on. */
function Skipped({ onSkip }: { onSkip: () => void }) {
  // Left to a hook because a call in the body would run again with each render.
  useOnOpen(onSkip);
  return null;
}
