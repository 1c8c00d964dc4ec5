import type { ComponentType } from 'react';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import type { DrawerStage } from '../../budgetEnums';
import { PreviewProvider, type usePreviewDrawer } from './usePreviewDrawer';

/** What the tab gives its drawers: the room below its graph. */
type Params = { height?: number };

declare module '@/navigation/routes' {
  interface RouteParams {
    BudgetPreviewUpsellDrawer: Params;
    BudgetPreviewReducedFrictionUpsellDrawer: Params;
  }
}

const LOWEST = 400;
/** Above the stages. */
const EDGE = 10;

type Props = {
  preview: ReturnType<typeof usePreviewDrawer>;
  /** In the order in which they slide. */
  stages: readonly { stageKey: DrawerStage; Component: ComponentType }[];
  route: ScreenProps<'BudgetPreviewUpsellDrawer'>['route'];
};

/** A drawer that shows one question after the other, and leaves the tab above it as it is. */
export function PreviewFrame({ preview, stages, route }: Props) {
  const finish = useFinishDrawer();
  return (
    <PreviewProvider value={preview}>
      <DrawerWrapper
        ref={preview.drawer}
        maxHeight={Math.max(route.params?.height ?? 0, LOWEST, preview.needed + EDGE)}
        disableDarkenedBackground
        disableHandle
        onClose={finish}
        onCloseCallback={action => action?.()}
        contentStyle={{ height: '100%', paddingHorizontal: 0 }}
      >
        <StageSwitcher stages={stages} activeStageKey={preview.stage} />
      </DrawerWrapper>
    </PreviewProvider>
  );
}
