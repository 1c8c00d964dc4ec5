// Made by scripts/art/pictures/build.mjs.
import type { ImageSourcePropType } from 'react-native';

/** The built-in pictures. The backend chooses among them by these values. */
export const ImageName = {
  AMAZON_BOX: 'amazonBox',
  ANDROID_MAIL: 'androidMail',
  AUBERGINE: 'aubergine',
  BADGE_GREEN: 'badge_green',
  BANANA: 'banana',
  BANANA_SKIN: 'banana_skin',
  BANK: 'bank',
  BANK_BURNING: 'bankBurning',
  BILLS_BET_MYSELF: 'billsBetMyself',
  BILLS_DID_THING: 'billsDidThing',
  BILLS_DOING_IT: 'billsDoingIt',
  BILLS_DONT_DEFINE: 'billsDontDefine',
  BILLS_IN_CHECK: 'billsInCheck',
  BILLS_LOOK_OUT: 'billsLookOut',
  BLUE_DIAMOND: 'blueDiamond',
  BLUE_HAND_WITH_DOLLARS: 'blueHandWithDollars',
  BLUE_STAR: 'blueStar',
  BOMB: 'bomb',
  BOOST_BADGE_10: 'boost_badge_10',
  BOOST_STAMP_10: 'boost_stamp_10',
  BOUQUET: 'bouquet',
  BRANDS: 'brands',
  BROKEN_BANK: 'brokenBank',
  BURGER: 'burger',
  BURGER_BUN_BOTTOM: 'burger_bun_bottom',
  BURGER_BUN_TOP: 'burger_bun_top',
  BURGER_PATTY: 'burger_patty',
  CAKE: 'cake',
  CAKE_CARD: 'cakeCard',
  CALENDAR: 'calendar',
  CALENDAR_SHEET_COINS: 'calendar-sheet-coins',
  CALENDAR_SHEET_PIGGY: 'calendar-sheet-piggy',
  CARD: 'card',
  CARD_BLANK: 'cardBlank',
  CARD_KING: 'card_king',
  CARD_OUTLINE: 'card_outline',
  CARD_PARACHUTE: 'card_parachute',
  CARD_QUILL_AND_SCROLL: 'card_quill_and_scroll',
  CARD_RAINBOW: 'card_rainbow',
  CARD_RAINBOW_ALTERNATIVE: 'card_rainbow_alternative',
  CARD_WINGED: 'cardWinged',
  CAR_SIDE_VIEW: 'carSideView',
  CHEESE: 'cheese',
  CHILLI: 'chilli',
  CIRCLE_SHADOWED: 'circle_shadowed',
  CLOCK: 'clock',
  CLOUD: 'cloud',
  COG: 'cog',
  COINS: 'coins',
  COIN_CLUSTER: 'coinCluster',
  COIN_FLOATING: 'coinFloating',
  COIN_GHOST: 'coin_ghost',
  COIN_GOLD: 'coin_gold',
  COIN_GOLD_ALTERNATIVE: 'coin_gold_alternative',
  COIN_GREEN: 'coin_green',
  COIN_GREEN_ALTERNATIVE: 'coin_green_alternative',
  COIN_LEFT_TILT: 'coinLeftTilt',
  COIN_LEFT_UP_TILT: 'coinLeftUpTilt',
  COIN_PURPLE: 'coin_purple',
  COIN_PURPLE_ALTERNATIVE: 'coin_purple_alternative',
  COIN_RIGHT_TILT: 'coinRightTilt',
  COIN_RIGHT_UP_TILT: 'coinRightUpTilt',
  COIN_SHAKER: 'coinShaker',
  COIN_SILVER: 'coin_silver',
  COIN_SILVER_ALTERNATIVE: 'coin_silver_alternative',
  COIN_STACK_BOTTOM: 'coin_stack_bottom',
  CONVERTIBLE_CAR: 'convertible_car',
  COSMIC_LADDER: 'cosmicLadder',
  COWBOY_HAT_NO_STRING: 'cowboyHatNoString',
  CREDIT_BUILDER_CARD: 'creditBuilderCard',
  CREDIT_BUILDER_CARD_BALANCE: 'creditBuilderCardBalance',
  CREDIT_BUILDER_CARD_LARGE_WITHOUT_USER_NAME: 'creditBuilderCardLargeWithoutUserName',
  CREDIT_BUILDER_CARD_LEDGE: 'creditBuilderCardLedge',
  CREDIT_BUILDER_CARD_LEDGE_UPSELL: 'creditBuilderCardLedgeUpsell',
  CREDIT_BUILDER_CARD_PERSPECTIVE: 'creditBuilderCardPerspective',
  CREDIT_BUILDER_CARD_TILT: 'creditBuilderCardTilt',
  CREDIT_BUREAU_THREE_LOGOS: 'creditBureauThreeLogos',
  CRYSTAL_BALL: 'crystalBall',
  CRYSTAL_BALL_CBC: 'crystal_ball_cbc',
  DAMAGED_CARD: 'damaged_card',
  DEAD_PIG: 'dead_pig',
  DIAMOND: 'diamond',
  DIAMOND_SPARKLES: 'diamondSparkles',
  DIG_IT_UP: 'digItUp',
  DIRECT_DEPOSIT_AUTHORIZATION_FORM: 'direct_deposit_authorization_form',
  DOLLAR_BILL: 'dollar_bill',
  DOLLAR_SIGN: 'dollar_sign',
  DONUT: 'donut',
  DRIVERS_LICENSE: 'drivers_licence',
  DUCK: 'duck',
  EYE: 'eye',
  EYES: 'eyes',
  EYE_IRIS: 'eyeIris',
  EYE_RIGHT: 'eye_right',
  EYE_SCLERA: 'eyeSclera',
  EYE_WRAPPER: 'eyeWrapper',
  FACEBOOK: 'facebook',
  FALLING_DOLLARS: 'falling_dollars',
  FINGER: 'finger',
  FINGER_PIXEL: 'finger_pixel',
  FLAME: 'flame',
  FLAMINGI_RING: 'flamingiRing',
  FLAMINGI_RING_PINK: 'flamingiRingPink',
  FLAMING_BOX: 'flamingBox',
  FLOATING_CARD: 'floating_card',
  FLOATING_FIRE: 'floating_fire',
  FLYIN_MONEY: 'flyinMoney',
  FORTUNE: 'fortune',
  FROZEN_CARD: 'frozenCard',
  FULL_SHOPPING_BAG: 'full_shopping_bag',
  GAVEL: 'gavel',
  GAVEL_BASE: 'gavel_base',
  GHOST: 'ghost',
  GIFT: 'gift',
  GLASSES: 'glasses',
  GMAIL: 'gmail',
  GOLD_STAR: 'goldStar',
  GREY_SKULL_DEFAULT: 'grey_skull_default',
  GREY_SKULL_REVERSED: 'grey_skull_reversed',
  GROCERIES_SPEND_BADGE: 'groceries_spend_badge',
  HAND_WAVE: 'hand_wave',
  HEART: 'heart',
  HEAVEN_MONEY: 'heavenMoney',
  HOLIDAY_CALENDAR: 'holiday_calendar',
  ICE_CUBE: 'icecube',
  ICE_LOLLY: 'iceLolly',
  INSTAGRAM: 'instagram',
  IOS_MAIL: 'iosMail',
  LIFESAVER: 'lifesaver',
  LIFESAVER_CHEESE: 'lifesaverCheese',
  MAGNIFYING_GLASS: 'magnifyingGlass',
  MARTINI: 'martini',
  MARTINI_WITH_STAR: 'martini_with_star',
  MERCHANT_TRIO: 'merchantTrio',
  MESSAGE_ICON: 'message_icon',
  MESSENGER: 'messenger',
  MIDDLE_FINGER: 'middleFinger',
  MIDDLE_FINGER_UNCENSORED: 'middleFingerUncensored',
  MONEY_BAG_ICON: 'money_bag_icon',
  MONEY_BAG_OUTLINE: 'money_bag_outline',
  MONEY_BAG_SPEED: 'money_bag_speed',
  MONEY_BAG_WINGS: 'moneyBagWings',
  MONEY_BOUQUET: 'money_bouquet',
  MONEY_BOUQUET_HORIZONTAL: 'moneyBouquetHorizontal',
  MONEY_BURGER: 'moneyBurger',
  MONEY_CAKE: 'moneyCake',
  MONEY_HEART: 'money_heart',
  MONEY_SUSHI: 'moneySushi',
  MOSH: 'mosh',
  MOUTH_WITH_HEARTS: 'mouthWithHearts',
  MUSHROOM: 'mushroom',
  NATIVE_WALLET: 'nativeWallet',
  NOTIFICATIONS_EXAMPLE_BUDGET: 'notificationsExampleBudget',
  NOTIFICATIONS_EXAMPLE_CASH_ADVANCE: 'notificationsExampleCashAdvance',
  OCTOPUS_DRINK: 'octopusDrink',
  OK_HAND_PINK: 'okHandPink',
  OK_ZOMBIE_HAND: 'okZombieHand',
  OPEN_PALM_HAND: 'openPalmHand',
  PADLOCK_PIG: 'padlockPig',
  PARACHUTE_CARD: 'parachute_card',
  PARTY_POPPER: 'party_popper',
  PEACE: 'peace',
  PERFECT: 'perfect',
  PHONE: 'phone',
  PHONE_WITH_STARS: 'phoneWithStars',
  PIGGY: 'piggy',
  PIGGY_BANK: 'piggy_bank',
  PIG_BODY: 'pig_body',
  PIG_SHADOW: 'pig_shadow',
  PIG_STARS: 'pigStars',
  PIRANHA_PLANT: 'piranha_plant',
  PLAID: 'plaid',
  PLANET: 'planet',
  PLANT_POT: 'plantPot',
  PLANT_POT_PURPLE: 'plantPotPurple',
  PLASTERS: 'plasters',
  POOP: 'poop',
  POOP_PARACHUTE: 'poop_parachute',
  POPCORN_BOMB: 'popcornBomb',
  PRAY: 'pray',
  PRESSURE_GAUGE: 'pressureGauge',
  QUICK_TIP: 'quick_tip',
  RAINDROP: 'raindrop',
  RED_BOMB: 'red_bomb',
  RED_HEART: 'red_heart',
  RED_STAR: 'red_star',
  ROCKET_SHIP: 'rocket_ship',
  ROCK_ON_HAND: 'rock_on_hand',
  SAD: 'sad',
  SCRIBBLES: 'scribbles',
  SCROLL: 'scroll',
  SEND_ICON_VARIATION: 'send_icon_variation',
  SHOPPING_BAG: 'shopping_bag',
  SKULL: 'skull',
  SKULLS_STARS: 'skullsStars',
  SKULL_PURPLE: 'skullPurple',
  SKULL_STARS: 'skullStars',
  SNAPCHAT: 'snapchat',
  SPARKLE: 'sparkle',
  SPARKLES: 'sparkles',
  SPARKLE_BLUE: 'sparkle_blue',
  SPARKLE_YELLOW: 'sparkle_yellow',
  SSN_CARD: 'ssn_card',
  STRIKE_THROUGH: 'strikeThrough',
  SWAP_ICON: 'swapIcon',
  TAKE_AWAY_EYES: 'takeAwayEyes',
  THUMBS_UP: 'thumbsUp',
  THUMBS_UP_SHAPES: 'thumbs_up_shapes',
  TICKET: 'ticket',
  TOILET_PAPER_HEART: 'toilet_paper_heart',
  TOILET_PAPER_POO: 'toilet_paper_poo',
  TOMATO: 'tomato',
  TROWEL: 'trowel',
  TWITTER: 'twitter',
  UGLY_PIG: 'uglyPig',
  UMBRELLA: 'umbrella',
  WHATSAPP: 'whatsapp',
  WINGED_BAG: 'winged_bag',
  WINGED_MONEY: 'wingedMoney',
  WINGED_MONEY_STANDARD: 'winged_money_standard',
  ZOMBIE_HAND_POINTER: 'zombie_hand_pointer',
  ZOMBIE_HAND_POINTER_LARGE: 'zombie_hand_pointer_large',
} as const;
/**
 * Union of the values, not the keys: 'banana_skin' fits and 'BANANA_SKIN' doesn't. Images below is
 * keyed by it, so a value added above without a getter there fails the type check, and so does a
 * getter whose key is no value.
 */
export type ImageName = (typeof ImageName)[keyof typeof ImageName];

/** Each picture is looked up when it is first asked for, so that starting the app touches none. */
export const Images: Readonly<Record<ImageName, ImageSourcePropType>> = {
  // Reading the property runs the getter, so the lookup happens at that moment and not when the
  // module loads. Loaded modules are cached, so later reads give the same source. Testing for a
  // key with Object.hasOwn, as isImageName does, doesn't run the getter; spreading Images or
  // calling Object.values on it would run them all.
  get amazonBox() {
    // The path is written out because the bundler collects assets from literal require calls; one
    // put together from the key at run time would not be bundled. Four steps up lead from
    // src/ui/pictures/generated to the project's root.
    return require('../../../../assets/pictures/amazonBox.webp');
  },
  // One of the pictures kept in the social_media_icons folder. The folder doesn't show in the key,
  // so moving a file changes the path here and nothing for those who use the name.
  get androidMail() {
    return require('../../../../assets/pictures/social_media_icons/androidMail.webp');
  },
  get aubergine() {
    return require('../../../../assets/pictures/aubergine.webp');
  },
  // The key has to repeat the value of ImageName.BADGE_GREEN letter for letter. Values come in
  // several spellings, with underscores, in camel case or with hyphens, so the form can't be
  // derived from the constant.
  get badge_green() {
    return require('../../../../assets/pictures/badge_green.webp');
  },
  get banana() {
    return require('../../../../assets/pictures/banana.webp');
  },
  // A picture of its own next to banana; the lookup matches whole keys, so neither name can stand
  // in for the other.
  get banana_skin() {
    return require('../../../../assets/pictures/banana_skin.webp');
  },
  // TransactionIcon falls back to this one when a row has no address or its picture failed to
  // load. Removing it would leave those rows without an avatar.
  get bank() {
    return require('../../../../assets/pictures/bank.webp');
  },
  // Camel case in the key, a hyphen in the file name. The path is what finds the file, so the two
  // needn't agree.
  get bankBurning() {
    return require('../../../../assets/pictures/bank-burning.webp');
  },
  // Like the other bills pictures that follow, a camel-case key for a file named with underscores.
  get billsBetMyself() {
    return require('../../../../assets/pictures/bills_bet_myself.webp');
  },
  get billsDidThing() {
    return require('../../../../assets/pictures/bills_did_thing.webp');
  },
  get billsDoingIt() {
    return require('../../../../assets/pictures/bills_doing_it.webp');
  },
  get billsDontDefine() {
    return require('../../../../assets/pictures/bills_dont_define.webp');
  },
  get billsInCheck() {
    return require('../../../../assets/pictures/bills_in_check.webp');
  },
  // The last of the six bills pictures; each has its own file and none is derived from another.
  get billsLookOut() {
    return require('../../../../assets/pictures/bills_look_out.webp');
  },
  get blueDiamond() {
    return require('../../../../assets/pictures/blue_diamond.webp');
  },
  // DirectDepositIcon draws this one in both its forms: by name inside a circle, and through
  // Images[name] when grey. Both ways end in this getter.
  get blueHandWithDollars() {
    return require('../../../../assets/pictures/blue_hand_with_dollars.webp');
  },
  get blueStar() {
    return require('../../../../assets/pictures/blue_star.webp');
  },
  get bomb() {
    return require('../../../../assets/pictures/bomb.webp');
  },
  // The number is part of the key and of the file name. A badge for another amount needs its own
  // value, getter and file.
  get boost_badge_10() {
    return require('../../../../assets/pictures/boost_badge_10.webp');
  },
  // The stamp is a separate file from the badge with the same number.
  get boost_stamp_10() {
    return require('../../../../assets/pictures/boost_stamp_10.webp');
  },
  get bouquet() {
    return require('../../../../assets/pictures/bouquet.webp');
  },
  get brands() {
    return require('../../../../assets/pictures/brands.webp');
  },
  // Not to be confused with bankBurning, whose key begins with the other word.
  get brokenBank() {
    return require('../../../../assets/pictures/broken_bank.webp');
  },
  get burger() {
    return require('../../../../assets/pictures/burger.webp');
  },
  // The bun's bottom, its top and the patty are separate files beside the whole burger, so they
  // can be placed one by one.
  get burger_bun_bottom() {
    return require('../../../../assets/pictures/burger_bun_bottom.webp');
  },
  get burger_bun_top() {
    return require('../../../../assets/pictures/burger_bun_top.webp');
  },
  get burger_patty() {
    return require('../../../../assets/pictures/burger_patty.webp');
  },
  get cake() {
    return require('../../../../assets/pictures/cake.webp');
  },
  // The words run the other way in neither place: cakeCard is cake_card on disk, and the plain
  // cake has its own entry.
  get cakeCard() {
    return require('../../../../assets/pictures/cake_card.webp');
  },
  get calendar() {
    return require('../../../../assets/pictures/calendar.webp');
  },
  // Quoted because a hyphen can't stand in a bare property name. Code reads it with brackets, as
  // in Images[ImageName.CALENDAR_SHEET_COINS]; with a dot it would be taken for a subtraction.
  get 'calendar-sheet-coins'() {
    return require('../../../../assets/pictures/calendar-sheet-coins.webp');
  },
  // Quoted for the same reason as its neighbour; here the file name has the same hyphens as the
  // key.
  get 'calendar-sheet-piggy'() {
    return require('../../../../assets/pictures/calendar-sheet-piggy.webp');
  },
  get card() {
    return require('../../../../assets/pictures/card.webp');
  },
  // An own file, not the card picture with something taken away, so a change to card.webp doesn't
  // reach it.
  get cardBlank() {
    return require('../../../../assets/pictures/card_blank.webp');
  },
  get card_king() {
    return require('../../../../assets/pictures/card_king.webp');
  },
  get card_outline() {
    return require('../../../../assets/pictures/card_outline.webp');
  },
  // Differs from parachute_card further down, which has the same words in the other order and
  // another file. Swapping the two passes the type check.
  get card_parachute() {
    return require('../../../../assets/pictures/card_parachute.webp');
  },
  get card_quill_and_scroll() {
    return require('../../../../assets/pictures/card_quill_and_scroll.webp');
  },
  get card_rainbow() {
    return require('../../../../assets/pictures/card_rainbow.webp');
  },
  // Alternatives are full entries with their own file; nothing switches between them and the plain
  // variant here.
  get card_rainbow_alternative() {
    return require('../../../../assets/pictures/card_rainbow_alternative.webp');
  },
  // The file is called card_gives_you_wings, so searching the assets for the key finds nothing.
  get cardWinged() {
    return require('../../../../assets/pictures/card_gives_you_wings.webp');
  },
  get carSideView() {
    return require('../../../../assets/pictures/car_side_view.webp');
  },
  get cheese() {
    return require('../../../../assets/pictures/cheese.webp');
  },
  get chilli() {
    return require('../../../../assets/pictures/chilli.webp');
  },
  // An underscore in the key stands against a hyphen in the file name.
  get circle_shadowed() {
    return require('../../../../assets/pictures/circle-shadowed.webp');
  },
  get clock() {
    return require('../../../../assets/pictures/clock.webp');
  },
  get cloud() {
    return require('../../../../assets/pictures/cloud.webp');
  },
  get cog() {
    return require('../../../../assets/pictures/cog.webp');
  },
  get coins() {
    return require('../../../../assets/pictures/coins.webp');
  },
  // Hyphenated on disk, whereas coinFloating just below has an underscore there.
  get coinCluster() {
    return require('../../../../assets/pictures/coin-cluster.webp');
  },
  get coinFloating() {
    return require('../../../../assets/pictures/coin_floating.webp');
  },
  // From here on the coin keys mix both spellings: coin_ghost keeps its underscore, coinLeftTilt
  // doesn't. Names that the backend sends have to match exactly, capitals included.
  get coin_ghost() {
    return require('../../../../assets/pictures/coin_ghost.webp');
  },
  get coin_gold() {
    return require('../../../../assets/pictures/coin_gold.webp');
  },
  // Gold, green, purple and silver each come with such a second picture.
  get coin_gold_alternative() {
    return require('../../../../assets/pictures/coin_gold_alternative.webp');
  },
  get coin_green() {
    return require('../../../../assets/pictures/coin_green.webp');
  },
  get coin_green_alternative() {
    return require('../../../../assets/pictures/coin_green_alternative.webp');
  },
  // Left and right tilts, and the same with an upward turn, are four files; no picture is mirrored
  // in code here.
  get coinLeftTilt() {
    return require('../../../../assets/pictures/coin_left_tilt.webp');
  },
  get coinLeftUpTilt() {
    return require('../../../../assets/pictures/coin_left_up_tilt.webp');
  },
  get coin_purple() {
    return require('../../../../assets/pictures/coin_purple.webp');
  },
  get coin_purple_alternative() {
    return require('../../../../assets/pictures/coin_purple_alternative.webp');
  },
  get coinRightTilt() {
    return require('../../../../assets/pictures/coin_right_tilt.webp');
  },
  // The counterpart of coinLeftUpTilt, with the same order of words in key and file.
  get coinRightUpTilt() {
    return require('../../../../assets/pictures/coin_right_up_tilt.webp');
  },
  get coinShaker() {
    return require('../../../../assets/pictures/coin_shaker.webp');
  },
  get coin_silver() {
    return require('../../../../assets/pictures/coin_silver.webp');
  },
  get coin_silver_alternative() {
    return require('../../../../assets/pictures/coin_silver_alternative.webp');
  },
  get coin_stack_bottom() {
    return require('../../../../assets/pictures/coin_stack_bottom.webp');
  },
  // Comes from the cardUpsell folder, which it shares with piggy_bank and red_heart.
  get convertible_car() {
    return require('../../../../assets/pictures/cardUpsell/convertible_car.webp');
  },
  // The file is just ladder.webp; the first half of the key appears nowhere in the path.
  get cosmicLadder() {
    return require('../../../../assets/pictures/ladder.webp');
  },
  get cowboyHatNoString() {
    return require('../../../../assets/pictures/cowboy_hat_no_string.webp');
  },
  // The base name of a family of seven: the longer keys that follow extend it, and each points at
  // its own file.
  get creditBuilderCard() {
    return require('../../../../assets/pictures/credit_builder_card.webp');
  },
  get creditBuilderCardBalance() {
    return require('../../../../assets/pictures/credit_builder_card_balance.webp');
  },
  // The longest key of the family. As a key of ImageName's type it is checked in full, so a slip
  // in it is caught before the app runs.
  get creditBuilderCardLargeWithoutUserName() {
    return require('../../../../assets/pictures/credit_builder_card_large_without_user_name.webp');
  },
  get creditBuilderCardLedge() {
    return require('../../../../assets/pictures/credit_builder_card_ledge.webp');
  },
  // Extends creditBuilderCardLedge by one word; cutting the name short gives another valid key and
  // so another picture, without an error.
  get creditBuilderCardLedgeUpsell() {
    return require('../../../../assets/pictures/credit_builder_card_ledge_upsell.webp');
  },
  get creditBuilderCardPerspective() {
    return require('../../../../assets/pictures/credit_builder_card_perspective.webp');
  },
  get creditBuilderCardTilt() {
    return require('../../../../assets/pictures/credit_builder_card_tilt.webp');
  },
  get creditBureauThreeLogos() {
    return require('../../../../assets/pictures/credit_bureau_three_logos.webp');
  },
  // Camel case here, while the related crystal_ball_cbc below has underscores, although both files
  // are named with underscores.
  get crystalBall() {
    return require('../../../../assets/pictures/crystal_ball.webp');
  },
  get crystal_ball_cbc() {
    return require('../../../../assets/pictures/crystal_ball_cbc.webp');
  },
  // Key and file name are the same here, as for most entries written with underscores.
  get damaged_card() {
    return require('../../../../assets/pictures/damaged_card.webp');
  },
  get dead_pig() {
    return require('../../../../assets/pictures/dead_pig.webp');
  },
  get diamond() {
    return require('../../../../assets/pictures/diamond.webp');
  },
  // The file keeps the camel case of the key, unlike digItUp right after it.
  get diamondSparkles() {
    return require('../../../../assets/pictures/diamondSparkles.webp');
  },
  get digItUp() {
    return require('../../../../assets/pictures/dig_it_up.webp');
  },
  get direct_deposit_authorization_form() {
    return require('../../../../assets/pictures/direct_deposit_authorization_form.webp');
  },
  get dollar_bill() {
    return require('../../../../assets/pictures/dollar_bill.webp');
  },
  get dollar_sign() {
    return require('../../../../assets/pictures/dollar_sign.webp');
  },
  get donut() {
    return require('../../../../assets/pictures/donut.webp');
  },
  // Two spellings meet here: the constant DRIVERS_LICENSE and the file have an s, the value and
  // this key a c. Evening out the key alone would break the type check, and changing the value too
  // would lose the name that the backend sends.
  get drivers_licence() {
    return require('../../../../assets/pictures/drivers_license.webp');
  },
  get duck() {
    return require('../../../../assets/pictures/duck.webp');
  },
  // One letter separates this from eyes, and both are valid keys, so the type check can't catch a
  // mix-up.
  get eye() {
    return require('../../../../assets/pictures/eye.webp');
  },
  get eyes() {
    return require('../../../../assets/pictures/eyes.webp');
  },
  // The iris, the sclera and the wrapper are separate files, which lets a screen stack them and
  // move one against the others.
  get eyeIris() {
    return require('../../../../assets/pictures/eye_iris.webp');
  },
  // Keeps its underscore, although the parts of the eye around it are in camel case.
  get eye_right() {
    return require('../../../../assets/pictures/eye_right.webp');
  },
  get eyeSclera() {
    return require('../../../../assets/pictures/eye_sclera.webp');
  },
  // Hyphenated on disk, unlike eye_iris and eye_sclera beside it.
  get eyeWrapper() {
    return require('../../../../assets/pictures/eye-wrapper.webp');
  },
  // From the social_media_icons folder, like the other networks and mail programs in this table.
  get facebook() {
    return require('../../../../assets/pictures/social_media_icons/facebook.webp');
  },
  get falling_dollars() {
    return require('../../../../assets/pictures/falling_dollars.webp');
  },
  get finger() {
    return require('../../../../assets/pictures/finger.webp');
  },
  get finger_pixel() {
    return require('../../../../assets/pictures/finger_pixel.webp');
  },
  get flame() {
    return require('../../../../assets/pictures/flame.webp');
  },
  // Spelled this way in the constant, the value and the file name. All of them would have to
  // change together, along with whatever sends the name.
  get flamingiRing() {
    return require('../../../../assets/pictures/flamingi_ring.webp');
  },
  get flamingiRingPink() {
    return require('../../../../assets/pictures/flamingi_ring_pink.webp');
  },
  // Alphabetically close to the rings but unrelated to them: its key begins with flaming, without
  // the further i.
  get flamingBox() {
    return require('../../../../assets/pictures/flaming_box.webp');
  },
  get floating_card() {
    return require('../../../../assets/pictures/floating_card.webp');
  },
  get floating_fire() {
    return require('../../../../assets/pictures/floating_fire.webp');
  },
  // Written without a g in the constant, the key and the file alike.
  get flyinMoney() {
    return require('../../../../assets/pictures/flyin_money.webp');
  },
  get fortune() {
    return require('../../../../assets/pictures/fortune.webp');
  },
  // Camel case on disk as well, so no underscore belongs in this path.
  get frozenCard() {
    return require('../../../../assets/pictures/frozenCard.webp');
  },
  // A separate entry from shopping_bag, not a state of it.
  get full_shopping_bag() {
    return require('../../../../assets/pictures/full_shopping_bag.webp');
  },
  get gavel() {
    return require('../../../../assets/pictures/gavel.webp');
  },
  get gavel_base() {
    return require('../../../../assets/pictures/gavel_base.webp');
  },
  get ghost() {
    return require('../../../../assets/pictures/ghost.webp');
  },
  get gift() {
    return require('../../../../assets/pictures/gift.webp');
  },
  get glasses() {
    return require('../../../../assets/pictures/glasses.webp');
  },
  get gmail() {
    return require('../../../../assets/pictures/social_media_icons/gmail.webp');
  },
  // The three stars differ in form: goldStar and blueStar are in camel case, red_star has an
  // underscore.
  get goldStar() {
    return require('../../../../assets/pictures/gold_star.webp');
  },
  // The default and the reversed skull are two files, so turning the skull round means asking for
  // the other name.
  get grey_skull_default() {
    return require('../../../../assets/pictures/grey_skull_default.webp');
  },
  get grey_skull_reversed() {
    return require('../../../../assets/pictures/grey_skull_reversed.webp');
  },
  get groceries_spend_badge() {
    return require('../../../../assets/pictures/groceries_spend_badge.webp');
  },
  // The reverse of the usual pairing: underscores in the key, camel case in the file name.
  get hand_wave() {
    return require('../../../../assets/pictures/handWave.webp');
  },
  get heart() {
    return require('../../../../assets/pictures/heart.webp');
  },
  get heavenMoney() {
    return require('../../../../assets/pictures/heaven_money.webp');
  },
  get holiday_calendar() {
    return require('../../../../assets/pictures/holiday_calendar.webp');
  },
  // One word in lower case, although the constant is ICE_CUBE; neither iceCube nor ice_cube would
  // be found.
  get icecube() {
    return require('../../../../assets/pictures/icecube.webp');
  },
  get iceLolly() {
    return require('../../../../assets/pictures/ice_lolly.webp');
  },
  get instagram() {
    return require('../../../../assets/pictures/social_media_icons/instagram.webp');
  },
  // The counterpart of androidMail, in the same folder and with the same kind of file name.
  get iosMail() {
    return require('../../../../assets/pictures/social_media_icons/iosMail.webp');
  },
  get lifesaver() {
    return require('../../../../assets/pictures/lifesaver.webp');
  },
  // A picture in its own right; the plain lifesaver has the entry before it.
  get lifesaverCheese() {
    return require('../../../../assets/pictures/lifesaver_cheese.webp');
  },
  // The capital G is in the file name too, which matters on disks that tell capitals apart.
  get magnifyingGlass() {
    return require('../../../../assets/pictures/magnifyingGlass.webp');
  },
  get martini() {
    return require('../../../../assets/pictures/martini.webp');
  },
  get martini_with_star() {
    return require('../../../../assets/pictures/martini_with_star.webp');
  },
  // A single file, so its parts can't be placed or exchanged separately.
  get merchantTrio() {
    return require('../../../../assets/pictures/merchant_trio.webp');
  },
  get message_icon() {
    return require('../../../../assets/pictures/message_icon.webp');
  },
  get messenger() {
    return require('../../../../assets/pictures/social_media_icons/messenger.webp');
  },
  // This key and the longer one below are both open to any caller; which of them is fitting is not
  // decided in this table.
  get middleFinger() {
    return require('../../../../assets/pictures/middleFinger.webp');
  },
  get middleFingerUncensored() {
    return require('../../../../assets/pictures/middleFingerUncensored.webp');
  },
  // The file name writes moneybag as one word, the key splits it.
  get money_bag_icon() {
    return require('../../../../assets/pictures/moneybag_icon.webp');
  },
  get money_bag_outline() {
    return require('../../../../assets/pictures/money_bag_outline.webp');
  },
  // The file is bag_with_money_speed, so it doesn't sort next to the other money bags in the
  // assets folder.
  get money_bag_speed() {
    return require('../../../../assets/pictures/bag_with_money_speed.webp');
  },
  // Not the same as winged_bag near the end, which has its own file.
  get moneyBagWings() {
    return require('../../../../assets/pictures/money_bag_wings.webp');
  },
  // The deepest path among the named pictures: it lies in credit_builder_card/features. That
  // folder has nothing to do with the creditBuilderCard pictures, whose files lie directly under
  // pictures.
  get money_bouquet() {
    return require('../../../../assets/pictures/credit_builder_card/features/money_bouquet.webp');
  },
  // Belongs with money_bouquet by name but lies in the main folder and is in camel case on disk.
  get moneyBouquetHorizontal() {
    return require('../../../../assets/pictures/moneyBouquetHorizontal.webp');
  },
  get moneyBurger() {
    return require('../../../../assets/pictures/moneyBurger.webp');
  },
  // An underscore on disk, between moneyBurger and moneySushi, whose files are in camel case.
  get moneyCake() {
    return require('../../../../assets/pictures/money_cake.webp');
  },
  get money_heart() {
    return require('../../../../assets/pictures/money_heart.webp');
  },
  get moneySushi() {
    return require('../../../../assets/pictures/moneySushi.webp');
  },
  get mosh() {
    return require('../../../../assets/pictures/mosh.webp');
  },
  get mouthWithHearts() {
    return require('../../../../assets/pictures/mouth_with_hearts.webp');
  },
  get mushroom() {
    return require('../../../../assets/pictures/mushroom.webp');
  },
  get nativeWallet() {
    return require('../../../../assets/pictures/native_wallet.webp');
  },
  // The key begins with the plural notifications, the file with the singular, and the file is
  // hyphenated.
  get notificationsExampleBudget() {
    return require('../../../../assets/pictures/notification-example-budget.webp');
  },
  // Follows the same pattern as the budget example above.
  get notificationsExampleCashAdvance() {
    return require('../../../../assets/pictures/notification-example-cash-advance.webp');
  },
  get octopusDrink() {
    return require('../../../../assets/pictures/octopus_drink.webp');
  },
  get okHandPink() {
    return require('../../../../assets/pictures/ok_hand_pink.webp');
  },
  get okZombieHand() {
    return require('../../../../assets/pictures/ok_zombie_hand.webp');
  },
  get openPalmHand() {
    return require('../../../../assets/pictures/open_palm_hand.webp');
  },
  get padlockPig() {
    return require('../../../../assets/pictures/padlock_pig.webp');
  },
  // The mirror image of card_parachute in name only; the two files are independent.
  get parachute_card() {
    return require('../../../../assets/pictures/parachute_card.webp');
  },
  get party_popper() {
    return require('../../../../assets/pictures/party_popper.webp');
  },
  get peace() {
    return require('../../../../assets/pictures/peace.webp');
  },
  get perfect() {
    return require('../../../../assets/pictures/perfect.webp');
  },
  get phone() {
    return require('../../../../assets/pictures/phone.webp');
  },
  get phoneWithStars() {
    return require('../../../../assets/pictures/phone_with_stars.webp');
  },
  // Three keys are close here: piggy, piggy_bank and padlockPig. They share no file.
  get piggy() {
    return require('../../../../assets/pictures/piggy.webp');
  },
  // Lies in cardUpsell, while piggy and the pig_ pictures lie in the main folder.
  get piggy_bank() {
    return require('../../../../assets/pictures/cardUpsell/piggy_bank.webp');
  },
  // The body and the shadow are separate files, so the shadow can be drawn or moved without the
  // body.
  get pig_body() {
    return require('../../../../assets/pictures/pig_body.webp');
  },
  get pig_shadow() {
    return require('../../../../assets/pictures/pig_shadow.webp');
  },
  // The file name is in the singular, pig_star, although the key and the constant are in the
  // plural.
  get pigStars() {
    return require('../../../../assets/pictures/pig_star.webp');
  },
  get piranha_plant() {
    return require('../../../../assets/pictures/piranha_plant.webp');
  },
  get plaid() {
    return require('../../../../assets/pictures/plaid.webp');
  },
  get planet() {
    return require('../../../../assets/pictures/planet.webp');
  },
  // Both plant pots keep camel case on disk.
  get plantPot() {
    return require('../../../../assets/pictures/plantPot.webp');
  },
  get plantPotPurple() {
    return require('../../../../assets/pictures/plantPotPurple.webp');
  },
  get plasters() {
    return require('../../../../assets/pictures/plasters.webp');
  },
  get poop() {
    return require('../../../../assets/pictures/poop.webp');
  },
  get poop_parachute() {
    return require('../../../../assets/pictures/poop_parachute.webp');
  },
  get popcornBomb() {
    return require('../../../../assets/pictures/popcorn_bomb.webp');
  },
  get pray() {
    return require('../../../../assets/pictures/pray.webp');
  },
  // The one named picture from the creditScore folder.
  get pressureGauge() {
    return require('../../../../assets/pictures/creditScore/pressureGauge.webp');
  },
  get quick_tip() {
    return require('../../../../assets/pictures/quick_tip.webp');
  },
  get raindrop() {
    return require('../../../../assets/pictures/raindrop.webp');
  },
  get red_bomb() {
    return require('../../../../assets/pictures/red_bomb.webp');
  },
  // From cardUpsell, whereas heart, money_heart and red_star come from the main folder.
  get red_heart() {
    return require('../../../../assets/pictures/cardUpsell/red_heart.webp');
  },
  get red_star() {
    return require('../../../../assets/pictures/red_star.webp');
  },
  get rocket_ship() {
    return require('../../../../assets/pictures/rocket_ship.webp');
  },
  get rock_on_hand() {
    return require('../../../../assets/pictures/rock_on_hand.webp');
  },
  get sad() {
    return require('../../../../assets/pictures/sad.webp');
  },
  get scribbles() {
    return require('../../../../assets/pictures/scribbles.webp');
  },
  get scroll() {
    return require('../../../../assets/pictures/scroll.webp');
  },
  get send_icon_variation() {
    return require('../../../../assets/pictures/send_icon_variation.webp');
  },
  get shopping_bag() {
    return require('../../../../assets/pictures/shopping_bag.webp');
  },
  get skull() {
    return require('../../../../assets/pictures/skull.webp');
  },
  // Differs by a single s from skullStars below. Both are valid names, so a mistake shows up on
  // screen and not in the type check.
  get skullsStars() {
    return require('../../../../assets/pictures/skulls_stars.webp');
  },
  get skullPurple() {
    return require('../../../../assets/pictures/skull_purple.webp');
  },
  // Camel case on disk, where skullsStars has an underscore.
  get skullStars() {
    return require('../../../../assets/pictures/skullStars.webp');
  },
  get snapchat() {
    return require('../../../../assets/pictures/social_media_icons/snapchat.webp');
  },
  get sparkle() {
    return require('../../../../assets/pictures/sparkle.webp');
  },
  // The plural has its own file; it isn't several copies of sparkle.
  get sparkles() {
    return require('../../../../assets/pictures/sparkles.webp');
  },
  get sparkle_blue() {
    return require('../../../../assets/pictures/sparkle_blue.webp');
  },
  get sparkle_yellow() {
    return require('../../../../assets/pictures/sparkle_yellow.webp');
  },
  get ssn_card() {
    return require('../../../../assets/pictures/ssn_card.webp');
  },
  // An image file like the rest, to be laid over something, and unrelated to the text style of
  // that name.
  get strikeThrough() {
    return require('../../../../assets/pictures/strike_through.webp');
  },
  get swapIcon() {
    return require('../../../../assets/pictures/swap_icon.webp');
  },
  get takeAwayEyes() {
    return require('../../../../assets/pictures/take_away_eyes.webp');
  },
  // The file name is all in lower case, thumbsup, against the capital U of the key.
  get thumbsUp() {
    return require('../../../../assets/pictures/thumbsup.webp');
  },
  // Underscores in both places, unlike thumbsUp before it.
  get thumbs_up_shapes() {
    return require('../../../../assets/pictures/thumbs_up_shapes.webp');
  },
  get ticket() {
    return require('../../../../assets/pictures/ticket.webp');
  },
  get toilet_paper_heart() {
    return require('../../../../assets/pictures/toilet_paper_heart.webp');
  },
  get toilet_paper_poo() {
    return require('../../../../assets/pictures/toilet_paper_poo.webp');
  },
  get tomato() {
    return require('../../../../assets/pictures/tomato.webp');
  },
  get trowel() {
    return require('../../../../assets/pictures/trowel.webp');
  },
  get twitter() {
    return require('../../../../assets/pictures/social_media_icons/twitter.webp');
  },
  get uglyPig() {
    return require('../../../../assets/pictures/ugly_pig.webp');
  },
  get umbrella() {
    return require('../../../../assets/pictures/umbrella.webp');
  },
  get whatsapp() {
    return require('../../../../assets/pictures/social_media_icons/whatsapp.webp');
  },
  get winged_bag() {
    return require('../../../../assets/pictures/winged_bag.webp');
  },
  // The default picture of TransactionAssetsIcon, so changing this file changes each such avatar
  // that names no icon of its own.
  get wingedMoney() {
    return require('../../../../assets/pictures/winged_money.webp');
  },
  // A separate file from wingedMoney; the avatars' default doesn't point here.
  get winged_money_standard() {
    return require('../../../../assets/pictures/winged_money_standard.webp');
  },
  get zombie_hand_pointer() {
    return require('../../../../assets/pictures/zombie_hand_pointer.webp');
  },
  // A larger picture under its own name. Image takes its size from width and height, so choosing
  // this key doesn't enlarge anything by itself.
  get zombie_hand_pointer_large() {
    return require('../../../../assets/pictures/zombie_hand_pointer_large.webp');
  },
};

/** Pictures that controls use themselves; the backend doesn't know them. */
export const controlPictures = {
  // The return type is written out on these getters because the object has no annotation as Images
  // has, and require alone would give them no useful type. pictureNamed looks in Images alone, so
  // a name sent by the backend can't reach them.
  get chevronDown(): ImageSourcePropType {
    return require('../../../../assets/pictures/chevronDown.webp');
  },
  // Black is a second file and not a tint, so changes to the arrow's shape have to be made in
  // both.
  get chevronDownBlack(): ImageSourcePropType {
    return require('../../../../assets/pictures/chevronDownBlack.webp');
  },
  // Drawn by passing it as a source. Image then sets no fit of its own, whereas a named picture is
  // shown whole by default.
  get checkbox_selected(): ImageSourcePropType {
    return require('../../../../assets/pictures/checkbox_selected.webp');
  },
  // The disabled look is a picture too; a control picks between the two getters.
  get checkbox_selected_disabled(): ImageSourcePropType {
    return require('../../../../assets/pictures/checkbox_selected_disabled.webp');
  },
};

/** Pictures that a single screen draws by itself. */
export const screenPictures = {
  // The files of this group lie in the screens folder, and key and file name agree throughout. As
  // with the controls' pictures, they are passed as a source and can't be asked for by name.
  get palePhone(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/palePhone.webp');
  },
  get paleSkull(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/paleSkull.webp');
  },
  get paleMouth(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/paleMouth.webp');
  },
  // Part of a set with the other pale pictures by name; each getter loads just its own file, so
  // using one doesn't pull in the rest.
  get paleIris(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/paleIris.webp');
  },
  get paleThumb(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/paleThumb.webp');
  },
  // The plural and the singular below are two files, one letter apart.
  get darkSkulls(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/darkSkulls.webp');
  },
  get darkSkull(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/darkSkull.webp');
  },
  get tentacle(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tentacle.webp');
  },
  // Kept apart from the tentacle, so that the two can be layered and moved independently.
  get tentacleShadow(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tentacleShadow.webp');
  },
  get tentacleStraw(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tentacleStraw.webp');
  },
  get tentacleNecklace(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tentacleNecklace.webp');
  },
  // The score pictures are separate properties; the mapping from a score to one of them is not
  // made here.
  get scoreEmpty(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreEmpty.webp');
  },
  get scoreSadWithHat(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreSadWithHat.webp');
  },
  get scoreNonplussed(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreNonplussed.webp');
  },
  get scoreHappy(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreHappy.webp');
  },
  get scoreRocket(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreRocket.webp');
  },
  get scoreThinking(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreThinking.webp');
  },
  get scorePolygon(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scorePolygon.webp');
  },
  // Like scorePolygon, named after a shape and not a mood.
  get scoreSmallPlus(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/scoreSmallPlus.webp');
  },
  get storiesRing(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/storiesRing.webp');
  },
  // The five tips pictures have the same endings as the five hub pictures below, from Cash to
  // Builder, so the prefix alone tells them apart.
  get tipsCash(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tipsCash.webp');
  },
  get tipsThings(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tipsThings.webp');
  },
  get tipsBills(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tipsBills.webp');
  },
  get tipsScore(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tipsScore.webp');
  },
  get tipsBuilder(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/tipsBuilder.webp');
  },
  // First of the hub set. A topic added to one set needs its own getter and file in the other if
  // both are to offer it.
  get hubCash(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/hubCash.webp');
  },
  get hubThings(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/hubThings.webp');
  },
  get hubBills(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/hubBills.webp');
  },
  get hubScore(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/hubScore.webp');
  },
  get hubBuilder(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/hubBuilder.webp');
  },
  // Read through a getter like the rest, so importing this object doesn't load the card until a
  // screen asks for it.
  get waitlistCard(): ImageSourcePropType {
    return require('../../../../assets/pictures/screens/waitlistCard.webp');
  },
};
