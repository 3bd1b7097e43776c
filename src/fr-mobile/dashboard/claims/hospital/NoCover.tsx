import { useT } from '../../../typed'
import { ErrorScreen } from '../error-screen/ErrorScreen'

/** For a household that Kivo covers no more: neither its cards nor a request would pay the hospital. */
export function NoCover() {
  const t = useT()
  return (
    <ErrorScreen
      title={t('app:hospitalPecRequest.noCover.title')}
      message={t('app:hospitalPecRequest.noCover.message')}
    />
  )
}
