/** The design kit as screens take it: each component's own body. One line for each module, sorted by name. */
export { Accordion as KsUiAccordion } from './accordion/Accordion';
export { KsUiBadge } from './badge/KsUiBadge';
export { Button as KsUiButton } from './button/Button';
export { Checkbox as KsUiCheckbox } from './checkbox/Checkbox';
export { CheckboxGroup as KsUiCheckboxGroup } from './checkbox/CheckboxGroup';
export { ChoiceTileRadio as KsUiRadioTileAlt } from './choiceTile/ChoiceTile';
export { KsUiProvider, ksUiTheme, useKsUiContext, useThemeAwareObject } from './context';
export { CheckboxTile as KsUiCheckboxTile, RadioTile as KsUiRadioTile } from './controlTile/ControlTile';
export { EditField as KsUiDynamicLabel } from './editField/EditField';
export { Annotation as KsUiAnnotation } from './formField/Annotation';
export { FormField as KsUiFormField } from './formField/FormField';
export { FormMessage as KsUiFormMessage } from './formField/FormMessage';
export { KESTRIA_ICON_CODEPOINTS as KsUiIconCodePoints, KsUiIcon } from './icon';
export { InputAddon as KsUiInputAddon } from './input/InputAddon';
export { InputField as KsUiInputField } from './input/InputField';
export { InputGroup as KsUiInputGroup } from './input/InputGroup';
export { Loader as KsUiLoader } from './loader/Loader';
export { MoodIndicator as KsUiMoodIndicator } from './mood/MoodIndicator';
export {
  MoodRadio as KsUiMoodIndicatorRadio,
  MoodRadioGroup as KsUiMoodIndicatorRadioGroup,
} from './mood/MoodRadio';
export { Pattern as KsUiPattern } from './pattern/Pattern';
export { Radio as KsUiRadio } from './radio/Radio';
export { RadioGroup as KsUiRadioGroup } from './radio/RadioGroup';
export { Search as KsUiSearch } from './search/Search';
export { Select as KsUiSelect } from './select/Select';
export { Skeleton as KsUiSkeleton } from './skeleton/Skeleton';
export { StatusBar as KsUiStatusBar } from './statusBar/StatusBar';
export { Switch as KsUiSwitch } from './switch/Switch';
export { TabBar as KsUiNavigationBar } from './tabBar/TabBar';
export { KsUiToast, KsUiToastContext } from './toast';
export { Toggle as KsUiToggle } from './toggle/Toggle';
export { ToggleButton as KsUiToggleButton } from './toggle/ToggleButton';
export { TopBar as KsUiTopBar, TopBarSimple as KsUiTopBarSimple } from './topBar/TopBar';
export { TopBarButton as KsUiTopBarButton } from './topBar/TopBarButton';
export { Upload as KsUiUpload } from './upload/Upload';
