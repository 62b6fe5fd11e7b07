/** Every picture of the app by the folder that holds its file. The registry in `src/core/tables/images.ts` is written from this list. */
const folders: Record<string, string> = {
  animation: 'couponSuccess',
  images: `
    imgMark home imgSearch rightArrowBlack rightArrowBlue plusWhite deleteBlack imgArrowDown imgClose next imgStar
    rolling rollingBlack beanLoader imgArrow imgSelected imgUnSelected imgSort imgCross iconError imgInfo imgClock
    imgCheckBox imgNoData1 imgNoData2 imgNoData3 imgNoData imgDash imgPinPost imgPlaceHolder imgPlaceHolderPost
    imgGallery imgVeg imgNonVeg imgEgg profileBlank ImgFassai redArrow imgDelete imgReplace whiteDeleteBox direct
    refresh upArrowBlack downArrowBlack percentageOffGreen amountOffGreen light popupClose like_gray ic_profile
    Container downContainer imgLock lockWithShadow imgBlueCamera imgCameraDisabled imgHeart imgHeartForLiked imgPencil
    imgPlay instagramIcon imgAllCuisine zeroStateProfileList zeroStateProfileRecoo zeroStateProfilePost
    zeroStateProfileComment imgHeartNew imgVerified dialogueTailUp coinBig help offersWithRs
  `,
  'images/address': 'checked_blackbox uncheck_blackbox',
  'images/coachmark': 'coachmarkDownArrow coachmarkUpArrow coachmarkCurveArrow',
  'images/curatedCards': 'imgStartCurated imgRoundClose imgLighting',
  'images/locationSteps': `
    imgStep1 imgStep2 imgStep3 imgStep4 checkMark morsleLogo androidLocation androidSettings
  `,
  'images/moments': 'ballon momentStar',
  'images/payment': 'gpay rupay upi toparrow netbanking addcards',
  'images/recommandation': 'darkTopArrow downArrow friends',
  'images/restaurant-address': 'time',
  'images/share': `
    shareCopy shareFacebook shareInstaPost shareTwitter shareWhatsapp shareSms shareMore imgSend mention
  `,
  new_images: `
    favStore seeIcon rightArrowWithShadow shareContactLogo mapZeroStateIcon handshakeIcon contactIcon pinFriend
    unPinFriend swipeUnselect swipeSelect imgPrivate rest_mobile radio_checked radio_unchecked list_unchecked
    percentageOff amountOff imgGPS storefront crossIcon rightIcon nwLocationPin hamburgerHome customBack customForward
    newDirection playVideo Search_BG fullMenu orderHistory imgYellowClose autoApplyStar mingCuteSearch gifts times
    imgFunnel cuisineFallback splashLoader morsle_loader_cropped verifyingPayment morsleTribe orderMood savedAddress
    faqMenu supportIcon notificationBellIco notificationBellIco2 articalIco logoutIco bellIcFilled switch share
    imgWebsite imgCall referralIcon handShake referFriend refereeCongrats playIc followForMore audioMute audioUnmute
    dishSearch dishPercentageOff dishRupeeOff dialogueTail videoMute videoUnmute gameCardBg gameScreenBg coinIcon
    gameCoachmarkArrow coinsFalling swipeLeft swipeRight coinsAdding permissionClose mediaBack mediaChecked
    mediaUnchecked shadowWhiteArrow mediaUsersBg moreVertical mapCardBg newLocationPin filterIcon purpleLocationPin
    currentLocationMarker locateCurrentLocation addFriends orderingClosed tokenIcon
  `,
  'new_images/addRestaurant': `
    exclaim plusTab addRestaurantButton trackRestaurantIcon mapLocationPin coachmarkOne coachmarkTwo coachmarkThree neck
    downTriangle dotBg rightDotBg successCheckGifFrame successCheckGif plusBlack
  `,
  'new_images/cart': `
    cartClock cartLocationPin cartDelivery cartPickup cartInstruction couponPercentageApplied couponPercentage
    couponAmountApplied couponAmount offerCopy twoWheeler
  `,
  'new_images/commentThread': 'imgReply',
  'new_images/explore_section': `
    gourmetSection newSection offersSection exploreGourmetIcon exploreNewIcon
  `,
  'new_images/favourites': 'searchLineFav favMmm',
  'new_images/feedback':
    'ratingGood ratingGoodActive ratingOk ratingOkActive ratingBad ratingBadActive',
  'new_images/introGraphics': 'imgIntroLocation',
  'new_images/list': 'listGuidelines imgBox',
  'new_images/location': `
    newCurrentLocation newRightArrow newLocationConfirmation homeAddress workAddress otherAddress addrBag addrHome
    addrOther themeLocationPin deleteAddr
  `,
  'new_images/login': 'otpPacman',
  'new_images/new_home': 'newHomeArrow newHomeHungry newHomeList broZeroState spotlight',
  'new_images/onboard': 'imgPost imgList imgRecco',
  'new_images/order_tracking': `
    orderLocationPin orderCall orderHome orderStore orderSupport orderStoreYellow orderCheckCircleGreen
    orderCancelCircleRed codIcon
  `,
  'new_images/profile': `
    imgProfileOnBording imgPublic imgComment reccoProfile postsProfile listsProfile heartProfile commentProfile
    shareProfile searchProfile upvoteProfile editPostProfile deletePostProfile editPostProfile2 closePopupProfile
    imgChef imgUserPlaceHolder
  `,
  'new_images/recommendation': 'earth_blue add_tag deleteIcon imgGuidlines',
  'new_images/restaurantinfo': `
    imgShareOwnPost imgStoreFront imgFavorite imgFeatureIn imgSaveRestaurant imgUnSaveRestaurant shareIcon imgLocation
    imgMobile imgCameraWithShadow imgCheckCircle imgCallTheme imgDownArrow imgRightArrow imgLeftArrow
  `,
  'new_images/toast': 'successToast errorToast warningToast infoToast',
  'new_images/track_restaurants': 'tickCircle',
  'new_images/welcomeOnboard': `
    intro1 intro2 intro3 intro4 intro5 intro6 intro7 intro8 intro9 intro10 locationMarker
  `,
};

/** Files whose names differ from `<key>.webp`. */
const otherNames: Record<string, string> = {
  imgProfileOnBording: 'person.webp',
  customBack: 'custom_back.webp',
  successToast: 'success.webp',
  errorToast: 'error.webp',
  warningToast: 'warning.webp',
  infoToast: 'info.webp',
  plusTab: 'plus_tab.webp',
  tokenIcon: 'token_icon.webp',
  coinBig: 'coin_big.webp',
  imgReply: 'imgReply.png',
  successCheckGifFrame: 'successCheckGifFrame.png',
  rolling: 'rollingWhite.gif',
  rollingBlack: 'rollingBlack.gif',
  beanLoader: 'beanLoader.gif',
  couponSuccess: 'coupon_success.gif',
  splashLoader: 'morsle_loader.gif',
  morsle_loader_cropped: 'morsle_loader_cropped.gif',
  verifyingPayment: 'verifying_payment.gif',
  dishSearch: 'dish_search.gif',
  coinsFalling: 'coins_falling.gif',
  coinsAdding: 'coinsAdding.gif',
  swipeLeft: 'swipeLeft.gif',
  swipeRight: 'swipeRight.gif',
  locationMarker: 'locationMarker.gif',
  orderingClosed: 'ordering_closed.gif',
  successCheckGif: 'success.gif',
};

/** Animation documents, each in `assets/animation/<key>.json`. */
export const animations = [
  'coinAnimation',
  'videoLoader',
  'upArrowAnimation',
  'confetti2',
  'congratulations',
  'likedLottie',
  'upvoteAnimation',
  'loaderDots',
  'loaderPie',
  'lottieLocationAnimation',
  'FavSuccess',
  'newTagAnimation',
];

/**
 * Gives the bare file name; `files` below puts the folder in front of it. It runs while the module
 * loads, since the map is built at once, so `otherNames` has to stay above `files`: moved below
 * it, the first lookup would hit an uninitialised constant and the module couldn't be imported. It
 * doesn't look at the disk, so a misspelt key in `folders` still gets a name here and shows up
 * only where its path is used.
 */
function fileName(key: string): string {
  // Matches the whole key: `intro` in lower case, followed by nothing but digits. `intro10` gives
  // the group `10`, while `imgIntroLocation` doesn't match because of the anchors and keeps its
  // own name. The digits stay text, so they reach the file name just as they are written in the
  // key.
  const intro = /^intro(\d+)$/.exec(key);
  // The order of the choices matters. An entry in `otherNames` wins and brings its own ending,
  // which is how a key gets a `.gif` or `.png`; then the numbered intro pictures get their capital
  // letter, and the rest take the key with `.webp`. So `coinBig` becomes `coin_big.webp`, `intro3`
  // becomes `Intro3.webp` and `home` becomes `home.webp`. Since the ending decides the format of a
  // picture, changing it in `otherNames` changes more than a name.
  return otherNames[key] ?? (intro ? `Intro${intro[1]}.webp` : `${key}.webp`);
}

/** Key to file below `assets/`. */
export const files = new Map(
  Object.entries(folders).flatMap(([folder, keys]) =>
    keys
      .trim()
      .split(/\s+/)
      .map((key): [string, string] => [key, `${folder}/${fileName(key)}`]),
  ),
);

/** The file that the registry names for a picture. */
export function fileOf(key: string): string {
  // The lookup is exact, upper and lower case included, and the path has no leading slash:
  // `splashLoader` gives `new_images/morsle_loader.gif`, with the folder from `folders` and the
  // name from `otherNames`. `writeRegistry` writes its `require` lines from this same map, so a
  // picture that takes its file from here uses the path that the app loads. A key listed in two
  // folders would keep only the path of the later one.
  const file = files.get(key);
  // Stops at a key that isn't in `folders`, so that `undefined` can't become part of a path. A
  // stored path holds at least a slash, so this test never rejects a key that is in the map.
  // `moving` asks for the file while it puts its picture together, so a wrong key fails there,
  // before a frame is drawn. The names in `animations` aren't in the map either: `confetti2`
  // throws.
  if (!file) throw new Error(`The registry has no picture "${key}"`);
  return file;
}
