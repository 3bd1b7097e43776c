import { useState } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { BottomSheet, Button, ListItem } from '@/design-system'
import { NamePage, type FullName } from '@/shared/common-mobile/family/adding/NamePage'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { fullNameOf } from '@/foundation/strings'
import { useT, type BeScreen } from '../../../typed'
import { asPerson } from '../people'
import { useAnswers } from './context'
import { matchesOf, type Answers } from './steps'
import { useGoOnWithPerson } from './useGoOnWithPerson'

const TEXTS = 'app:profile.addDependent.matchingBottomSheetModal'

export default function NameScreen({ navigation }: BeScreen<'AddDependentName'>) {
  const t = useT()
  const [answers, setAnswers] = useAnswers()
  const goOn = useGoOnWithPerson()
  const memberId = useCurrentUserQuery().data?.id
  const everybody = useDependentsQuery({ includeAllPolicies: true })
  const [isAsking, setIsAsking] = useState(false)
  // Who isn't recognised would be insured as somebody new.
  if (!everybody.data) return <PendingPage queries={[everybody]} />

  const known = everybody.data
  const matches = (given: Answers) => matchesOf(given, known, memberId)

  function submit(name: FullName) {
    // The birth date of somebody who was recognised goes with them.
    const birthDate = answers.userId ? undefined : answers.birthDate
    const named = { ...answers, ...name, birthDate, userId: undefined }
    setAnswers(named)
    if (matches(named).length) setIsAsking(true)
    else navigation.navigate('AddDependentBirthDate')
  }

  // However the sheet is closed, the flow goes on: two people may share a first name.
  function goOnWithSomebodyNew() {
    setIsAsking(false)
    navigation.navigate('AddDependentBirthDate')
  }

  return (
    <>
      <NamePage
        sex={answers.sex}
        firstName={answers.firstName}
        lastName={answers.lastName}
        onSubmit={submit}
      />
      <BottomSheet.Modal
        visible={isAsking}
        closeButton="close"
        emojis={['🤔']}
        title={t(`${TEXTS}.title`)}
        subtitle={t(`${TEXTS}.subtitle`)}
        onClose={goOnWithSomebodyNew}
      >
        {matches(answers).map((match) => {
          const { id, gender, birthDate: birthdate } = match.user
          return (
            <ListItem
              key={id}
              decorProps={{ type: 'plimsy', visual: 'plimsy', color: gender === 'F' ? 'orange' : 'green' }}
              title={fullNameOf(match.user)}
              subtitle={birthdate && t(`${TEXTS}.birthdate`, { birthdate })}
              onPress={() => {
                setIsAsking(false)
                goOn(asPerson(match))
              }}
            />
          )
        })}
        <BottomSheet.Actions>
          <Button variant="secondary" onPress={goOnWithSomebodyNew}>
            {t(`${TEXTS}.cta`)}
          </Button>
        </BottomSheet.Actions>
      </BottomSheet.Modal>
    </>
  )
}
