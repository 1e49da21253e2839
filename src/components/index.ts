/** What screens are built of: the app's components, and those of the kit that they use beside them. */
export { ConnectionAlert } from './connectionAlert';
export { EmptyPage, SignedOutPage } from './emptyPage';
export {
  CheckboxFilter,
  checkboxOptions,
  FilterButton,
  type FilterOption,
  FilterSection,
  FilterSheet,
  PeriodFilter,
  RadioFilter,
  radioOptions,
  SearchBar,
} from './filter';
export {
  type Form,
  FormDateField,
  FormGroup,
  FormRadioField,
  type FormRules,
  FormTextField,
  rules,
  useField,
  useForm,
  validate,
} from './form';
export { KsUiFunctionalCarousel } from './functionalServices';
export { HeaderRight } from './headerRight';
export { KsUiLoginModal, KsUiLoginModalEmptyState, type KsUiLoginModalHandle } from './login';
export { KsUiUnauthorized, KsUiUnauthorizedIllustration } from './loginRequired';
export { KsUiOffline } from './offlineTile';
export { PagedList } from './pagedList';
export { KsUiPictureSelectorModal } from './pictureSource';
export { type PreferenceGroup, PreferencesModal, PreferencesTeaser } from './preferences';
export { ShareButton } from './shareButton';
export { StepFrame, type StepFrameProps } from './stepFrame';
export { KsUiNewsTeaser, KsUiTeaser, KsUiTeaserSection } from './teaser';
export { KsUiThemeCarousel } from './themeCarousel';
export { KsUiStep } from './timeline';
export { BwipjsRenderer } from '@/kit/barcode/BwipjsRenderer';
export { type BarcodeKind, barcodeKinds, isBarcodeKind } from '@/kit/barcode/kinds';
export { ImageViewer } from '@/kit/imageViewer/ImageViewer';
export { Pager } from '@/kit/pager/Pager';
export { SnapCarousel } from '@/kit/pager/SnapCarousel';
export { RoundButton, RoundButtonRow } from '@/kit/roundButton/RoundButton';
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
