/*
 * Offers a button for each sample drawer and shows the chosen one in a single modal. Pressing a
 * button stores the drawer's name in `open`, which both makes the modal visible and picks the
 * content. Drawers finish by calling `close`, which clears the name and unmounts them. One drawer
 * can also hand back a result, which outlives it and appears in the note above the buttons.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Modal, StyleSheet, TextInput, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Button, PrimaryOutlinedButton, SecondaryButton } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { ConfirmDrawer } from '@/ui/drawers/ConfirmDrawer';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * One look for the close button of the three `BottomDrawer` samples.
 */
const closeIconButton = {
  fontColor: colorRoles.content.accent,
  backgroundColor: colorRoles.background.tertiary,
};

export default function Drawers() {
  // A key of `drawers`, or undefined while none is open. As a single name is kept, two drawers
  // can't be open at once.
  const [open, setOpen] = useState<string>();
  // Lives here and not in the drawer, which is gone by the time the note is read. Setting it to
  // undefined brings back the invitation to press a button.
  const [result, setResult] = useState<string>();
  const close = () => setOpen(undefined);

  // The keys are at once the button labels, the React keys and the values of `open`, so renaming
  // one needs no other change. The elements are described on each render, but only the open one is
  // mounted; a drawer with state of its own, such as the one with stages, therefore begins afresh
  // at each opening. Confirming merely closes the drawer, as nothing real is behind these samples.
  const drawers: Record<string, ReactNode> = {
    'Confirm a deletion': (
      <ConfirmDrawer
        route={{
          params: {
            subtitle: 'Your goal “Lisbon” and its rules will go. The money stays in your account.',
            onConfirm: close,
          },
        }}
      />
    ),
    'A long question': (
      <ConfirmDrawer
        route={{
          params: {
            subtitle:
              'All bank accounts that you have connected go with it, and so do their transactions, your budget and what the assistant knows of you. You can connect them again, but your categories won’t come back.',
            confirmText: 'Remove the bank',
            cancelText: 'Keep it',
            onConfirm: close,
          },
        }}
      />
    ),
    'With a result': <ResultDrawer onClose={close} onResult={setResult} />,
    'Without a handle': (
      <DrawerWrapper maxHeight={220} disableHandle onClose={close}>
        <Words />
        <Button label="Close" onPress={close} />
      </DrawerWrapper>
    ),
    'Higher than a small phone': (
      <DrawerWrapper maxHeight={700} onClose={close}>
        {Array.from({ length: 9 }, (_, index) => (
          <Words key={String(index)} />
        ))}
      </DrawerWrapper>
    ),
    'Stages in a drawer': <StagesDrawer onClose={close} />,
    'As high as its content': (
      <BottomDrawer onClose={close} closeIconButton={closeIconButton} header={<Title />}>
        <Words />
      </BottomDrawer>
    ),
    'Content that scrolls': (
      <BottomDrawer
        onClose={close}
        closeIconButton={closeIconButton}
        header={<Title />}
        footer={<Button label="Got it" onPress={close} />}
      >
        {Array.from({ length: 14 }, (_, index) => (
          <Words key={String(index)} />
        ))}
        <TextInput placeholder="With a field at its end" style={styles.field} />
      </BottomDrawer>
    ),
    'Illustration for a handle': (
      <BottomDrawer
        onClose={close}
        enableHandle={false}
        closeIconButton={closeIconButton}
        topFloatingIllustration={
          <Image
            name={ImageName.PIGGY_BANK}
            width={96}
            height={96}
            resizeMode="contain"
            style={styles.floating}
          />
        }
      >
        <Words />
      </BottomDrawer>
    ),
  };

  // The modal gets a gesture root of its own, because on Android its content lies outside the
  // app's view tree, where the outer root doesn't reach. `onRequestClose` answers the system's
  // back button.
  return (
    <>
      <Example
        name="ConfirmDrawer, DrawerWrapper, StageSwitcher, BottomDrawer"
        note={result ? `The last result was “${result}”` : 'Press one to open it'}
        gap={8}
      >
        {Object.keys(drawers).map(name => (
          <PrimaryOutlinedButton key={name} label={name} onPress={() => setOpen(name)} />
        ))}
      </Example>
      <Modal visible={Boolean(open)} transparent onRequestClose={close}>
        <GestureHandlerRootView style={styles.fill}>{open && drawers[open]}</GestureHandlerRootView>
      </Modal>
    </>
  );
}

const title = 'Where it goes';
const Title = () => (
  <Header size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD} uppercase>
    {title}
  </Header>
);

/**
 * Filler of a known size. Repeating it 9 or 14 times makes content that outgrows a small screen,
 * while a single one shows a drawer with little in it.
 */
const Words = () => (
  <Text size={TextSize.BODY} lineHeight={24} style={styles.words}>
    A tenth of each payday goes to your goal. You can stop whenever you like.
  </Text>
);

/**
 * The buttons call neither `onClose` nor `onResult` themselves. They pass their choice to the
 * wrapper's `triggerAnimateClose`, and the wrapper holds both callbacks. Calling `onClose`
 * directly would unmount the drawer at once, with no time for an animation.
 */
function ResultDrawer({ onClose, onResult }: { onClose: () => void; onResult: (result?: string) => void }) {
  // Null until the wrapper has mounted, hence the optional call in the buttons.
  const drawer = useRef<DrawerWrapperRef<string>>(null);
  return (
    <DrawerWrapper ref={drawer} maxHeight={260} onClose={onClose} onCloseCallback={onResult}>
      {['Weekly', 'Monthly'].map(choice => (
        <SecondaryButton
          key={choice}
          label={choice}
          onPress={() => drawer.current?.triggerAnimateClose(choice)}
        />
      ))}
    </DrawerWrapper>
  );
}

/**
 * The `title` here is the prop, which hides the constant of the same name above.
 */
const Stage = ({ title }: { title: string }) => (
  <Header size={TextSize.PAGE_TITLE} weight={HeaderWeight.BOLD} centered uppercase>
    {title}
  </Header>
);
/**
 * The stage list takes components, not elements, so each title needs a component without props.
 * They are defined outside any render to keep their identity; made anew each time, React would
 * remount them.
 */
const FirstStage = () => <Stage title="First" />;
const SecondStage = () => <Stage title="Second" />;
const ThirdStage = () => <Stage title="Third" />;
/**
 * `StagesDrawer` finds its stage here by index, so the order is the order of the steps. A fourth
 * entry would also need a height in that drawer and a change to its `% 3`.
 */
const stages = [
  { stageKey: 'first', Component: FirstStage },
  { stageKey: 'second', Component: SecondStage },
  { stageKey: 'third', Component: ThirdStage },
];

function StagesDrawer({ onClose }: { onClose: () => void }) {
  // An index from 0 to 2, which picks both the stage and the drawer's height: 360, then 480, then
  // 360. Next wraps round, as (2 + 1) % 3 is 0, while Back stops at the start, as the larger of -1
  // and 0 is 0. Both keep the index within the arrays, on which the `!` marks rely.
  const [stage, setStage] = useState(0);
  return (
    <DrawerWrapper maxHeight={[360, 480, 360][stage]!} onClose={onClose} contentStyle={styles.noPadding}>
      <View style={styles.stages}>
        <StageSwitcher stages={stages} activeStageKey={stages[stage]!.stageKey} />
      </View>
      <Button label="Next" onPress={() => setStage((stage + 1) % 3)} />
      <SecondaryButton label="Back" onPress={() => setStage(Math.max(stage - 1, 0))} />
    </DrawerWrapper>
  );
}

/**
 * The floating picture is 96 high, so a margin of -48 lifts it by half its height. The box for the
 * stages is 160 high and cuts off whatever reaches beyond it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  words: { marginVertical: 12 },
  floating: { alignSelf: 'center', marginTop: -48 },
  field: { borderWidth: 1, borderColor: rebrandColors.border, borderRadius: 6, padding: 14, fontSize: 16 },
  noPadding: { paddingHorizontal: 0 },
  stages: { height: 160, overflow: 'hidden' },
});
