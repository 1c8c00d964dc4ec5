/** What the design system asks of the app's navigation. The app binds it when it starts. */
type NavigationActions = {
  goBack(): void;
  pop(): void;
  popToTop(): void;
  /** Takes one route away, wherever it lies. */
  popRoute(key: string): void;
};

let bound: NavigationActions | undefined;

export const bindNavigationActions = (actions: NavigationActions) => {
  bound = actions;
};

export const goBack = () => bound?.goBack();
export const pop = () => bound?.pop();
export const popToTop = () => bound?.popToTop();
export const popRoute = (key: string) => bound?.popRoute(key);
