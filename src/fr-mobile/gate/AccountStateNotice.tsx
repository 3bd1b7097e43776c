import { useEffect } from 'react'
import { splash } from '@/platform/splash'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import { useT } from '../typed'
import type { AccountStateRoute } from './capabilityRoute'

interface Props {
  state: AccountStateRoute
  onRefreshPressed(): unknown
  onLogoutPressed(): void
}

/** For an account whose own screen isn't built yet. */
export function AccountStateNotice({ state, onRefreshPressed, onLogoutPressed }: Props) {
  const t = useT()
  const openComposer = useDisplayIntercomComposer()
  useEffect(() => splash.hide(), [])
  return (
    <ErrorScreen
      title={t(`app:accountState.${state}`)}
      message={t('app:accountState.notInApp')}
      buttonLabel={t('app:cta.refresh')}
      onPress={onRefreshPressed}
      logoutButtonLabel={t('app:cta.logout')}
      helpButtonAction={() => openComposer()}
      logoutFn={onLogoutPressed}
    />
  )
}
