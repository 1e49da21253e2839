/** The cookies that all web views share with each other and with `fetch`. */
export interface Cookies {
  /** Removes the cookies of every site. */
  clearCookies(): Promise<void>;
}
