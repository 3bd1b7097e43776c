import { useEffect } from 'react'
import { Box, Screen } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../typed'
import { HELP_PAGES } from '../../policy/help-pages/helpPages'

export default function TemplatedTextModalScreen({ route }: FrScreen<'TemplatedTextModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const Page = HELP_PAGES[route.params.modal]

  useEffect(() => {
    if (!Page) close()
  }, [Page, close])

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('app:title.help')} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>{Page && <Page />}</Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
