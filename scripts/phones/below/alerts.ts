/** The buttons of the system's alert that is open: by their texts, the functions that press them. */
export const alertButtons = new Map<string, () => void>();

function show(buttons: [text: string, press: () => void][]) {
  alertButtons.clear();
  for (const [text, press] of buttons) {
    alertButtons.set(text, () => {
      alertButtons.clear();
      press();
    });
  }
}

const places = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
type Places = typeof places;

export const alerts = {
  android: {
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...places }),
    showAlert(
      texts: Record<keyof Places, string | undefined>,
      _onError: unknown,
      onAction: (what: string, which: number) => void,
    ) {
      const used = Object.entries(places).filter(([place]) => texts[place as keyof Places]);
      show(used.map(([place, key]) => [texts[place as keyof Places]!, () => onAction('buttonClicked', key)]));
    },
  },
  ios: {
    alertWithArgs({ buttons }: { buttons: Record<string, string>[] }, onPress: (key: string) => void) {
      show(buttons.flatMap((one) => Object.entries(one)).map(([key, text]) => [text, () => onPress(key)]));
    },
  },
};
