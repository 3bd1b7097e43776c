import { useState } from 'react'
import { Screen } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useT, type EsScreen } from '../../../typed'
import { AuthorizationCareActsList } from './AuthorizationCareActsList'

const PAUSE_MS = 300

export default function AuthorizationCareActSearchScreen({
  navigation,
}: EsScreen<'AuthorizationCareActSearch'>) {
  const t = useT()
  const [typed, setTyped] = useState('')
  const [asked, ask] = useState('')
  const text = typed.trim()
  useAfterPause(text, PAUSE_MS, ask)
  if (!text && asked) ask('')

  return (
    <ScreenContainer
      navProps={{
        title: t('app:authorization.careAct.title'),
        leftItem: null,
        rightItem: (
          <Screen.NavButton text={t('app:authorization.search.cancel')} onPress={() => navigation.goBack()} />
        ),
      }}
    >
      <SearchInput
        autoFocus
        placeholder={t('app:authorization.careAct.search')}
        value={typed}
        progress={text !== asked}
        onChangeText={setTyped}
        onPressCancel={() => setTyped('')}
      />
      <AuthorizationCareActsList text={asked} />
    </ScreenContainer>
  )
}
