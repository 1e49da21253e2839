/** What screens are built of: the app's components, and those of the kit that they use beside them. */
export { KsUiFunctionalCarousel } from './functionalServices';
export { KsUiLoginModal, KsUiLoginModalEmptyState, type KsUiLoginModalHandle } from './login';
export { KsUiUnauthorized, KsUiUnauthorizedIllustration } from './loginRequired';
export { KsUiOffline } from './offlineTile';
export { KsUiPictureSelectorModal } from './pictureSource';
export { KsUiNewsTeaser, KsUiTeaser, KsUiTeaserSection } from './teaser';
export { KsUiThemeCarousel } from './themeCarousel';
export { KsUiStep } from './timeline';
export {
  KsUiAccordion,
  KsUiAlert,
  KsUiAlertFilled,
  KsUiAlertSimple,
  KsUiBottomNav,
  KsUiCarousel,
  KsUiCollapsibleHeaderFileList,
  KsUiCollapsibleHeaderList,
  KsUiDivider,
  KsUiEditInputField,
  KsUiFileList,
  KsUiFilterHeader,
  KsUiFilterList,
  KsUiHeader,
  KsUiInfoTile,
  KsUiInfoTileEmptyState,
  KsUiInfoTilePressable,
  KsUiKeyboardSpacer,
  KsUiMenuList,
  KsUiMenuListItem,
  KsUiModal,
  KsUiModalFullScreen,
  KsUiModalHeader,
  KsUiSkeleton,
  KsUiSpacing,
  KsUiStepWrapper,
  KsUiTabList,
  KsUiTileCarousel,
  KsUiTopBar,
  KsUiTopBarButton,
} from '@/kit/second';
export { ToastProvider } from '@/kit/toast';
