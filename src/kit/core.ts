/** The design kit as screens take it: each component's own body. One line for each module, sorted by name. */
export { Accordion as KsUiAccordion } from './accordion/Accordion';
export { Alert as KsUiAlert } from './alert/Alert';
export { AlertSimple as KsUiAlertSimple } from './alert/AlertSimple';
export { KsUiBadge } from './badge/KsUiBadge';
export { Button as KsUiButton } from './button/Button';
export { Calendar as KsUiCalendar } from './calendar/Calendar';
export { QuickCalendar as KsUiCalendarTavelo } from './calendar/QuickCalendar';
export { Carousel as KsUiCarousel } from './carousel/Carousel';
export { Checkbox as KsUiCheckbox } from './checkbox/Checkbox';
export { CheckboxGroup as KsUiCheckboxGroup } from './checkbox/CheckboxGroup';
export { ChoiceTileRadio as KsUiRadioTileAlt } from './choiceTile/ChoiceTile';
export { KsUiProvider, ksUiTheme, useKsUiContext, useThemeAwareObject } from './context';
export { CheckboxTile as KsUiCheckboxTile, RadioTile as KsUiRadioTile } from './controlTile/ControlTile';
export { Divider as KsUiDivider } from './divider/Divider';
export { EditField as KsUiDynamicLabel } from './editField/EditField';
export { Annotation as KsUiAnnotation } from './formField/Annotation';
export { FormField as KsUiFormField } from './formField/FormField';
export { FormMessage as KsUiFormMessage } from './formField/FormMessage';
export { KESTRIA_ICON_CODEPOINTS as KsUiIconCodePoints, KsUiIcon } from './icon';
export { Image as KsUiImage } from './image/Image';
export { EmptyStateTile as KsUiInfoTileEmptyState } from './infoTile/EmptyStateTile';
export { InfoTile as KsUiInfoTile, InfoTilePressable as KsUiInfoTilePressable } from './infoTile/InfoTile';
export { InputAddon as KsUiInputAddon } from './input/InputAddon';
export { InputField as KsUiInputField } from './input/InputField';
export { InputGroup as KsUiInputGroup } from './input/InputGroup';
export { KeyboardSpacer as KsUiKeyboardSpacer } from './keyboardSpacer/KeyboardSpacer';
export { Column as KsColumn, FormColumn as KsFormColumn } from './layout/Column';
export { Container as KsUiContainer } from './layout/Container';
export { FormGrid as KsFormGrid, Grid as KsGrid } from './layout/Grid';
export { Layout as KsLayout } from './layout/Layout';
export { Region as KsRegion } from './layout/Region';
export { Link as KsUiLink } from './link/Link';
export { Loader as KsUiLoader } from './loader/Loader';
export { Mark as KsUiUtilMark } from './mark/Mark';
export { MenuList as KsUiMenuList } from './menuList/MenuList';
export { MenuListItem as KsUiMenuListItem } from './menuList/MenuListItem';
export { Modal as KsUiModal } from './modal/Modal';
export { MoodIndicator as KsUiMoodIndicator } from './mood/MoodIndicator';
export {
  MoodRadio as KsUiMoodIndicatorRadio,
  MoodRadioGroup as KsUiMoodIndicatorRadioGroup,
} from './mood/MoodRadio';
export { OfflineNotice as KsUiOffline } from './offlineNotice/OfflineNotice';
export { PageHeader as KsUiAppHeader } from './pageHeader/PageHeader';
export { Pattern as KsUiPattern } from './pattern/Pattern';
export { ProfileHeader as KsUiProfileHeader } from './profileHeader/ProfileHeader';
export { Radio as KsUiRadio } from './radio/Radio';
export { RadioGroup as KsUiRadioGroup } from './radio/RadioGroup';
export {
  KeyboardScrollView as KsUiKeyboardScrollView,
  ScrollView as KsUiScrollView,
} from './scrollView/ScrollView';
export { Search as KsUiSearch } from './search/Search';
export { Select as KsUiSelect } from './select/Select';
export { Pill as KsUiPill } from './pill/Pill';
export { RichText as KsUiTypography } from './richText/RichText';
export { Skeleton as KsUiSkeleton } from './skeleton/Skeleton';
export { Socials as KsUiSocials } from './socials/Socials';
export { Spacing as KsUiSpacing } from './spacing/Spacing';
export { StatusBar as KsUiStatusBar } from './statusBar/StatusBar';
export { Step as KsUiStep } from './step/Step';
export { Switch as KsUiSwitch } from './switch/Switch';
export { TabBar as KsUiNavigationBar } from './tabBar/TabBar';
export { TabItem as KsUiTabItem } from './tabs/TabItem';
export { Tabs as KsUiTabs } from './tabs/Tabs';
export { SectionTitle as KsUiSectionTitle } from './title/SectionTitle';
export { Title as KsUiTitle } from './title/Title';
export { KsUiToast, KsUiToastContext } from './toast';
export { Toggle as KsUiToggle } from './toggle/Toggle';
export { ToggleButton as KsUiToggleButton } from './toggle/ToggleButton';
export { TopBar as KsUiTopBar, TopBarSimple as KsUiTopBarSimple } from './topBar/TopBar';
export { TopBarButton as KsUiTopBarButton } from './topBar/TopBarButton';
export { Upload as KsUiUpload } from './upload/Upload';
export { Wizard as KsUiWizard } from './wizard/Wizard';
