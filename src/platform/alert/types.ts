export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertOptions = {
  /** On Android, a tap beside the alert or the back button dismisses it. */
  cancelable?: boolean;
  onDismiss?: () => void;
};

export interface Alerts {
  /** Shows the system's alert, with at most three buttons. Without buttons it has an "OK". */
  showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
}
