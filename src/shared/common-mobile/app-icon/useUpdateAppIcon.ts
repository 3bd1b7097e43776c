import { Platform } from 'react-native'
import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useStoredString } from '@/foundation/stored'
import { appIcon } from '@/platform/appIcon'
import { tellFailure } from '../forms/failures'
import type { AppIconName } from './appIcons'
import { useT } from './typed'

const APP_ICON_NAME_STORAGE_KEY = 'APP_ICON_NAME_KEY'

/** The icon that this phone shows, whoever chose it, and a way to change it. */
export function useUpdateAppIcon() {
  const t = useT()
  const [currentIcon = 'default', keep] = useStoredString(APP_ICON_NAME_STORAGE_KEY)

  /** Tells the member what came of it, and the caller whether the icon is shown. */
  async function updateAppIcon(name: AppIconName) {
    const isChange = name !== currentIcon
    try {
      if (isChange) await appIcon.set(name === 'default' ? null : name)
    } catch (error) {
      Logger.warn('The app icon was refused', { error })
      tellFailure(error, t('commonMobile:changeAppIconModal.refused'))
      return false
    }
    // iOS announces a change itself.
    if (!isChange || Platform.OS !== 'ios') showToast({ message: t('commonMobile:changeAppIconModal.toast') })
    keep(name)
    return true
  }
  return { currentIcon, updateAppIcon }
}
