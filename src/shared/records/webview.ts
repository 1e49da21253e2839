/** A form of the web application that a citizen can fill in from the app. */
export type ServiceRequest = {
  title?: string;
  links?: { embed?: string; ssoTokenRegistrationApi?: string };
  sso?: { audience?: string };
};
