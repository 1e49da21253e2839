export { useApp } from './accessors/useApp';
export { useAppointment } from './accessors/useAppointment';
export { useChat7368 } from './accessors/useChat7368';
export { useDeviceToken } from './accessors/useDeviceToken';
export { useEmbedNotificationSettings } from './accessors/useEmbedNotificationSettings';
export { useGaldrum } from './accessors/useGaldrum';
export { useLibraryConnection } from './accessors/useLibraryConnection';
export { useMessages } from './accessors/useMessages';
export {
  useEboxNotificationSettings,
  useRecyclingNotificationSettings,
} from './accessors/useNotificationSettings';
export { useOnboarding } from './accessors/useOnboarding';
export { usePreferences } from './accessors/usePreferences';
export { useServiceVouchers } from './accessors/useServiceVouchers';
export { useUser } from './accessors/useUser';
export { useWallet } from './accessors/useWallet';
export { apiSlice } from './api';
export { bfaClient } from './client';
export {
  type LocationEntry,
  type PostalCodeEntry,
  useGetAddressesQuery,
  useGetPostalCodesQuery,
  useGetStreetsQuery,
  useLazyReverseGeocodeQuery,
  useSearchLocationQuery,
} from './endpoints/address';
export {
  cultureConnectApi,
  type LibraryAccount,
  useAccountsQuery,
  useActivitiesQuery,
  useDeleteTokenMutation,
  useExchangeTokenMutation,
  useLoginUrlMutation,
  useRedirectUrlMutation,
} from './endpoints/cultureConnect';
export { useLazyDeeplinkInfoQuery } from './endpoints/deepLink';
export { type LumexTheme, type ThemeCodes, useLumexThemes, useLumexThemesQuery } from './endpoints/lumex';
export type { TenantMessage } from './endpoints/messages';
export { useDeleteDeviceMutation, useRegisterDeviceMutation } from './endpoints/pushNotifications';
export {
  type TenantAppInfo,
  useLazyTenantAppQuery,
  useTenantAppQuery,
  useTenantsListQuery,
} from './endpoints/tenantConfig';
export {
  useGetDossierWebviewQuery,
  useGetWebviewsQuery,
  type WebviewItem,
  webviewsApi,
} from './endpoints/webviews';
export { useAppDispatch, useAppSelector } from './hooks';
export { listenerMiddleware, onNext } from './listenerMiddleware';
export { showAtOnce } from './optimistic';
export {
  asOnePage,
  byPageNumber,
  fromFirstPage,
  type Paged,
  type PagedResponse,
  pageOf,
  toPaged,
} from './paging';
export type { LoginMethod, Person, UserAddress } from './person';
export { isSessionEnd, type RootState } from './reducer';
export { authorizedTransfer, getMe, refresh, refreshRejected } from './session';
export { sessionNeeds } from './sessionNeeds';
export { Promises, setScreenInView } from './signIn';
export {
  addProduct,
  type AppointmentState,
  type PersonalInfo,
  removeProduct,
  removeSameProduct,
  resetAppointment,
  setCurrentStep,
  setDate,
  setLocation,
  setPersonalInfo,
  setTimeslot,
} from './slices/appointment';
export {
  addMessageChat7368,
  ChatStatus,
  ConnectionStatus,
  endChat7368,
  resetChat7368,
  seeEndOfChat7368,
  setChatStatusChat7368,
  setIsTypingChat7368,
  setMessagesChat7368,
  setPlaceInQueue,
  setRoomIdChat7368,
  setStatusChat7368,
} from './slices/chat';
export { init } from './slices/app';
export { galdrumSlice } from './slices/galdrum';
export { notificationSettingsSlice } from './slices/notificationSettings';
export { preferencesSlice } from './slices/preferences';
export { uitpasSlice } from './slices/uitpas';
export { login, logout, updateEboxConsent } from './slices/user';
export { walletSlice } from './slices/wallet';
export { type AppDispatch, saveState, setupStore, store } from './store';
export { fetchWebviewToken, generateServiceRequestWebviewUrl } from './webTokens';
