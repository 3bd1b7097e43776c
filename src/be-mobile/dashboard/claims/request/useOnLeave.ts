import { usePreventRemove } from '@react-navigation/native'
import { alerts } from '@/platform/alerts'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useBeNavigation, useT } from '../../../typed'
import { useClaim } from '../context'
import { hasUnsentFiles } from '../slots'

/**
 * Asks before the button, the gesture or the back key throws chosen files away, and gives that question for any
 * other press that does. What the queue holds goes on without the screen, but no other claim may begin in it meanwhile.
 */
export function useOnLeave(isUploading: boolean, isKept: boolean) {
  const t = useT()
  const navigation = useBeNavigation()
  const hasFiles = hasUnsentFiles(useClaim().claim.papers) && !isKept

  useIsUnfinished(hasFiles)

  function onLeave(leave: () => void) {
    if (isUploading) return
    if (!hasFiles) return leave()
    alerts.show({
      title: t('app:postCare.onLeave.title'),
      message: t('app:postCare.onLeave.message'),
      cancelable: true,
      buttons: [
        { text: t('app:postCare.onLeave.leave'), style: 'destructive', onPress: leave },
        { text: t('app:postCare.onLeave.stay'), style: 'cancel' },
      ],
    })
  }

  usePreventRemove(hasFiles, ({ data }) => onLeave(() => navigation.dispatch(data.action)))
  return onLeave
}
