/** A municipality's own app. `ios` and `android` are its ids in the stores. */
export type TenantAppInfo = {
  tenantName?: string;
  name?: string;
  icon?: string;
  ios?: string;
  android?: string;
};
