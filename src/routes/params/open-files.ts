export type OpenFilesRouteParams = {
  'open-files-overview': undefined;
  'new-request': {
    themeCode?: string;
    themeName?: string;
    productId?: string;
    nisCode?: string;
    requestId?: string;
  };
  'new-request-detail': {
    id?: string;
    productId?: string;
    nisCode?: string;
    selectedMunicipalityName?: string;
  };
};
