import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { FrScreen } from '../../../typed'
import { Redirection } from './redirections'

/** Stands above what the member is doing until it is known where a link leads, so that they can go back to it. */
export default function HealthRedirectionScreen({ route }: FrScreen<'HealthRedirection'>) {
  const close = useCloseScreen()
  return (
    <>
      <LoadingScreen />
      <Redirection {...route.params} onRedirected={close} />
    </>
  )
}
