import { useEffect } from 'react'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../typed'
import { HELP_PAGES } from '../../policy/help-pages/helpPages'

export default function TemplatedTextModalScreen({ route }: FrScreen<'TemplatedTextModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const Page = HELP_PAGES[route.params.modal]

  useEffect(() => {
    if (!Page) close()
  }, [Page, close])

  return <ScreenContainer navProps={{ title: t('app:title.help') }}>{Page && <Page />}</ScreenContainer>
}
