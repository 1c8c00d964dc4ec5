/*
 * Describes the cards on the menu's first page as data: words, picture, route and whether an admin
 * is needed. PawGateScreen draws the lists in the order given here. There are two because the
 * recording's card, which copies something and opens no route, stands between them.
 */
import { type RouteName, Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { pawGateCopy as copy } from '../pawGateCopy';

/**
 * The route is also the React key of the card, so it may occur once in a list.
 */
export type Tool = {
  title: string;
  description: string;
  image: ImageName;
  route: RouteName;
  /** What it makes belongs to an admin, who has to be known first. */
  needsAdmin?: boolean;
};

/**
 * The first two need an admin and lead to the registration while none is known; the other five
 * open at once.
 */
export const toolsBeforeRecording: Tool[] = [
  {
    title: copy.CREATE_PERSONA_TITLE,
    description: copy.CREATE_PERSONA_DESCRIPTION,
    image: ImageName.SKULLS_STARS,
    route: Routes.PawGatePersonasListScreen,
    needsAdmin: true,
  },
  {
    title: copy.TESTING_USERS_TITLE,
    description: copy.TESTING_USERS_DESCRIPTION,
    image: ImageName.PIRANHA_PLANT,
    route: Routes.TestingUsersScreen,
    needsAdmin: true,
  },
  {
    title: copy.FETCH_NOTIFICATIONS_TITLE,
    description: copy.FETCH_NOTIFICATIONS_DESCRIPTION,
    image: ImageName.MARTINI,
    route: Routes.FetchNotificationsScreen,
  },
  {
    title: copy.APP_CONFIGURATION,
    description: copy.APP_CONFIGURATION_DESCRIPTION,
    image: ImageName.POPCORN_BOMB,
    route: Routes.AppConfigurationScreen,
  },
  {
    title: copy.LAUNCHPAD,
    description: copy.LAUNCHPAD_DESCRIPTION,
    image: ImageName.TAKE_AWAY_EYES,
    route: Routes.PawGateLaunchpad,
  },
  {
    title: copy.UI_LIBRARY,
    description: copy.UI_LIBRARY_DESCRIPTION,
    image: ImageName.CAKE,
    route: Routes.StorybookScreen,
  },
  {
    title: copy.AB_TEST_VIEWER,
    description: copy.AB_TEST_VIEWER_DESCRIPTION,
    image: ImageName.CRYSTAL_BALL,
    route: Routes.PawGateAbTestViewerScreen,
  },
];

/**
 * Neither needs an admin. No deployment is named for CodePushScreen, so the choice is left to its
 * picker.
 */
export const toolsAfterRecording: Tool[] = [
  {
    title: copy.DEV_TOOLS,
    description: copy.DEV_TOOLS_DESCRIPTION,
    image: ImageName.BLUE_DIAMOND,
    route: Routes.DevToolsScreen,
  },
  {
    title: copy.CODEPUSH,
    description: copy.CODEPUSH_DESCRIPTION,
    image: ImageName.ROCKET_SHIP,
    route: Routes.CodePushScreen,
  },
];
