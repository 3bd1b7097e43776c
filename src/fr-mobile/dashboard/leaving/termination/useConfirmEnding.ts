import { alerts } from '@/platform/alerts'
import { useT } from '../../../typed'

const TEXTS = 'app:individualTerminationScreen.confirmation'

/** Gives the function that asks once more, and resolves to the member's answer. Only a button gives one. */
export function useConfirmEnding() {
  const t = useT()
  return () =>
    new Promise<boolean>((resolve) =>
      alerts.show({
        title: t(`${TEXTS}.title`),
        message: t(`${TEXTS}.message`),
        buttons: [
          { text: t(`${TEXTS}.keep`), style: 'cancel', onPress: () => resolve(false) },
          { text: t(`${TEXTS}.end`), style: 'destructive', onPress: () => resolve(true) },
        ],
      }),
    )
}
