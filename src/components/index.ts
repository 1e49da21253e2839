/**
 * The one import for screens; docs/kit.md is the guide. Use named re-exports only: `export *` would load the module
 * at start.
 */
export { BulletList } from './bulletList';
export { ConnectionAlert } from './connectionAlert';
export { EmptyPage, SignedOutPage } from './emptyPage';
export { ErrorBoundary } from './errorBoundary';
export { ErrorScreen, UnexpectedError } from './errorScreen';
export {
  CheckboxFilter,
  checkboxOptions,
  FilterButton,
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
export { HeaderTiles, KsUiFunctionalCarousel } from './functionalServices';
export { HeaderRight } from './headerRight';
export { useErrorHandlingRedux, useFailureToast, useLinking, useMessageAction } from './hooks';
export { LoaderBox } from './loaderBox';
export {
  KsUiLoginModal,
  KsUiLoginModalEmptyState,
  type KsUiLoginModalHandle,
  LoginScrollView,
  useLoginContext,
} from './login';
export { KsUiUnauthorized, KsUiUnauthorizedIllustration } from './loginRequired';
export { NotificationsIncentiveToast } from './notificationsIncentive';
export { KsUiOffline } from './offlineTile';
export { PagedList } from './pagedList';
export { FADE_OUT_TIME, PageLoader } from './pageLoader';
export { KsUiPictureSelectorModal } from './pictureSource';
export {
  NoMatchesTile,
  PreferencesCarousel,
  PreferencesHeading,
  PreferencesList,
  PreferencesModal,
  PreferencesTeaser,
  TeaserList,
  useLivePreferences,
} from './preferences';
export { embedTiles, findPlace, libraryEntrance, serviceTiles, useServices } from './services';
export { useGetAppointmentsRedirectQuery, useGetReportsRedirectQuery } from './services/api';
export { ShareButton } from './shareButton';
export { HeaderLink, SheetHeader, useBackLink } from './sheetHeader';
export { askToCancel, StepFrame, type StepFrameProps } from './stepFrame';
export { KsUiNewsTeaser, KsUiTeaser, KsUiTeaserSection } from './teaser';
export { TenantChangeModal, useTenantSwitch } from './tenantSwitcher';
export { KsUiThemeCarousel, KsUiThemeMessage, ThemesAlert } from './themeCarousel';
export { KsUiStep } from './timeline';

// The kit's building blocks.
export { BwipjsRenderer } from '@/kit/barcode/BwipjsRenderer';
export { barcodeKinds } from '@/kit/barcode/kinds';
export { circle } from '@/kit/base/circle';
export { hyphen } from '@/platform/text/hyphen';
export { Pressable } from '@/kit/base/Pressable';
export { Spoken } from '@/kit/base/Spoken';
export { SpokenText } from '@/kit/base/SpokenText';
export { UiLogger } from '@/kit/base/UiLogger';
export { useAction } from '@/kit/base/useAction';
export { useHyphen } from '@/kit/base/useHyphen';
export { usePulse } from '@/kit/base/usePulse';
export { type IconName, toIconName } from '@/kit/icon';
export { ImageViewer } from '@/kit/imageViewer/ImageViewer';
export { keepFocus, movesFocusInto } from '@/kit/input/keepFocus';
export { Pager } from '@/kit/pager/Pager';
export { SnapCarousel } from '@/kit/pager/SnapCarousel';
export { RoundButton, RoundButtonRow } from '@/kit/roundButton/RoundButton';
export { statusBarOptions } from '@/kit/statusBar/statusBarOptions';
export { type ToastOptions, ToastProvider, useToast } from '@/kit/toast';

// The kit's components that have one look. Lint reads this list: a feature takes these names from here.
export {
  KsColumn,
  KsFormColumn,
  KsFormGrid,
  KsGrid,
  KsLayout,
  KsRegion,
  KsUiAccordion,
  KsUiActionSheet,
  KsUiAlertSimple,
  KsUiAnnotation,
  KsUiAppHeader,
  KsUiBanner,
  KsUiCalendar,
  KsUiCalendarTavelo,
  KsUiCard,
  KsUiCarousel,
  KsUiCheckboxGroup,
  KsUiContainer,
  KsUiDatepickerTavelo,
  KsUiDivider,
  KsUiDynamicLabel,
  KsUiEmptyState,
  KsUiFlatList,
  KsUiFormField,
  KsUiFormMessage,
  KsUiHorizontalBadgeList,
  KsUiIcon,
  KsUiIconCodePoints,
  KsUiInputAddon,
  KsUiInputField,
  KsUiInputGroup,
  KsUiKeyboardSpacer,
  KsUiLoader,
  KsUiMoodIndicator,
  KsUiMoodIndicatorRadio,
  KsUiMoodIndicatorRadioGroup,
  KsUiMoodTile,
  KsUiNavigationBar,
  KsUiPattern,
  KsUiProfileHeader,
  KsUiRadio,
  KsUiRadioGroup,
  KsUiRadioTileAlt,
  KsUiRichListItem,
  KsUiSectionTitle,
  KsUiSkeleton,
  KsUiSocials,
  KsUiSpacing,
  KsUiStatusBar,
  KsUiStickyList,
  KsUiSwitch,
  KsUiTabItem,
  KsUiTabs,
  ksUiTheme,
  KsUiTimePicker,
  KsUiTitle,
  KsUiToast,
  KsUiToastContext,
  KsUiToggle,
  KsUiTopBarSimple,
  KsUiTypography,
  KsUiUpload,
  KsUiUtilMark,
  KsUiWizard,
  useKsUiContext,
  useThemeAwareObject,
} from '@/kit/core';

// The second look of the components that have two, and what only the second package has.
export {
  carouselStyles,
  KsUiAlert,
  KsUiAlertFilled,
  KsUiBadge,
  KsUiBottomNav,
  KsUiButton,
  KsUiCheckbox,
  KsUiCheckboxTile,
  KsUiCollapsibleHeaderFileList,
  KsUiCollapsibleHeaderList,
  KsUiContactListItem,
  KsUiDatepicker,
  KsUiEditInputField,
  KsUiErrorMessage,
  KsUiFileList,
  type KsUiFileListSection,
  KsUiFilterHeader,
  KsUiFilterList,
  type KsUiFilterListItem,
  KsUiHeader,
  KsUiImage,
  KsUiInfoTile,
  KsUiInfoTileEmptyState,
  KsUiInfoTilePressable,
  KsUiKeyboardScrollView,
  KsUiLabel,
  KsUiLink,
  KsUiMark,
  KsUiMenuList,
  KsUiMenuListItem,
  KsUiModal,
  KsUiModalFullScreen,
  KsUiModalHeader,
  KsUiPill,
  KsUiRadioTile,
  KsUiScrollView,
  KsUiSearch,
  KsUiSelect,
  KsUiStepWrapper,
  KsUiTabList,
  KsUiTileCarousel,
  KsUiToggleButton,
  KsUiTopBar,
  KsUiTopBarButton,
} from '@/kit/second';
