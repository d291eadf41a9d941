import { Alert } from 'react-native';

export type AlertButton<Id extends string> = { id: Id; label: string; style?: 'default' | 'cancel' | 'destructive'; testId?: string };

export type AlertOptions<Id extends string> = { title: string; message?: string; buttons: AlertButton<Id>[]; dismissable?: boolean };

/** Shows a system dialog. Returns the id of the pressed button, or null if the cleaner dismisses the dialog. */
export function showAlert<Id extends string>({ title, message, buttons, dismissable = true }: AlertOptions<Id>): Promise<Id | null> {
  return new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map(({ id, label, style }) => ({ text: label, style, onPress: () => resolve(id) })),
      { cancelable: dismissable, onDismiss: () => resolve(null) },
    );
  });
}
