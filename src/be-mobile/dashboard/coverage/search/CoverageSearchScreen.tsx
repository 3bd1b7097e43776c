import { useDeferredValue, useState } from 'react'
import { isSameId } from '@/api-sdk/core'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { MotionView, VStack, type MotionStyle } from '@/design-system'
import { UserProfileDependentsBar } from '@/shared/common-mobile/family/UserProfileDependentsBar'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { CoverageLists } from './CoverageLists'
import { PersonsNotices } from './PersonsNotices'

const slideIn = (translateX: number): MotionStyle => ({
  animationName: { from: { opacity: 0, transform: [{ translateX }] } },
  animationDuration: 200,
})
const FROM_THE_RIGHT = slideIn(48)
const FROM_THE_LEFT = slideIn(-48)

export default function CoverageSearchScreen({ route: { params } }: BeScreen<'CoverageSearch'>) {
  const t = useT()
  const user = useCurrentUserQuery()
  const family = useDependentsQuery({})
  // A choice, like what is typed, belongs to one opening of this screen.
  const [chosen, setChosen] = useState<{ id: number; entering: MotionStyle; params: typeof params }>()
  const choice = chosen?.params === params ? chosen : undefined

  if (!user.data || !family.data) return <PendingPage queries={[user, family]} />
  const [currentUser, dependents, coverage] = [user.data, family.data, params?.coverage]
  const person =
    dependents.find(({ id }) => id === choice?.id) ??
    dependents.find(({ user: { id } }) => isSameId(id, params?.beneficiaryId ?? currentUser.id))
  const beneficiaryId = person?.user.id ?? currentUser.id

  function onDependentChange(next: BeDependent) {
    const isFurtherRight = dependents.findIndex((one) => one === person) < dependents.indexOf(next)
    setChosen({ id: next.id, entering: isFurtherRight ? FROM_THE_RIGHT : FROM_THE_LEFT, params })
  }

  return (
    <ScreenContainer
      title={t(coverage ? 'app:coverage.search.optionTitle' : 'app:coverage.search.title')}
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
    >
      <VStack gap="$px16">
        {!coverage && dependents.length > 1 ? (
          <UserProfileDependentsBar
            {...{ currentUser, dependents, onDependentChange }}
            currentSelectedTab={person}
          />
        ) : null}
        {!coverage && person ? <PersonsNotices person={person} /> : null}
        <Search params={params} beneficiaryId={beneficiaryId} entering={choice?.entering} />
      </VStack>
    </ScreenContainer>
  )
}

interface SearchProps {
  params: BeScreen<'CoverageSearch'>['route']['params']
  beneficiaryId: number
  entering: MotionStyle | undefined
}

/** It holds the text, so that a keystroke doesn't draw the family's bar and the notices again. */
function Search({ params, beneficiaryId, entering }: SearchProps) {
  const t = useT()
  const [typed, setTyped] = useState<{ text: string; params: typeof params }>()
  const text = typed && typed.params === params ? typed.text : (params?.searchText ?? '')
  const searched = useDeferredValue(text.trim())

  return (
    <>
      <SearchInput
        value={text}
        placeholder={t('app:coverage.search.placeholder')}
        onChangeText={(next) => setTyped({ text: next, params })}
        onPressCancel={() => setTyped({ text: '', params })}
      />
      <MotionView key={beneficiaryId} style={entering}>
        <CoverageLists text={searched} beneficiaryId={beneficiaryId} coverage={params?.coverage} />
      </MotionView>
    </>
  )
}
