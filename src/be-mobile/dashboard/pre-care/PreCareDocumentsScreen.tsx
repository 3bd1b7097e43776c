import { useState } from 'react'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { isSameId, listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { Button, Loader, Text, VStack } from '@/design-system'
import { UserProfileDependentsBar } from '@/shared/common-mobile/family/UserProfileDependentsBar'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePeopleToActFor } from '../../member/forWhom'
import { useMayBeCovered } from '../../member/useMayBeCovered'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { useT, type BeScreen } from '../../typed'
import { CoverNote } from '../coverage/delays/CoverNote'
import { PreCareNotCovered } from '../coverage/PreCareNotCovered'
import { BlankForm } from './BlankForm'
import { DeclarationCard } from './DeclarationCard'
import { useSendDeclaration } from './useSendDeclaration'

export default function PreCareDocumentsScreen({ route }: BeScreen<'PreCareDocuments'>) {
  const t = useT()
  const memberId = useCurrentUserId()
  const people = usePeopleToActFor()
  const [chosenId, setChosenId] = useState<number>()
  const { localFile, setLocalFile, sendFor } = useSendDeclaration()

  const dependents = listedSoFar(people.data)
  const { insuranceProfileId } = route.params
  // A paper about somebody else's illness must never be filed under the member.
  const isProposed = ({ user, insuranceProfile }: BeDependent) =>
    insuranceProfileId ? insuranceProfile?.id === insuranceProfileId : isSameId(user.id, memberId)
  const person = dependents.find(({ id }) => id === chosenId) ?? dependents.find(isProposed)
  const { cover, hasFailed, retry, ...present } = useMayBeCovered(person?.user.id, 'severeIllness')
  // The reports of an illness that is on file may be for an earlier cover.
  const isOnFile = Boolean(insuranceProfileId) && person?.insuranceProfile?.id === insuranceProfileId
  const mayBeCovered = isOnFile || present.mayBeCovered

  if (people.isPending) return <LoadingScreenContainer />
  if (!person || !memberId)
    return <BeErrorScreen error={people.error} onPress={people.refetch} showLogoutButton={false} />

  const send = mayBeCovered && (
    <Button size="lg" disabled={!localFile} onPress={() => sendFor(person.user.id)}>
      {t('app:preCare.documents.send')}
    </Button>
  )
  return (
    <StepPage title={t('app:careCaseJournal.careType.severe_illness')} footer={send}>
      <VStack gap="$px16">
        {dependents.length > 1 && (
          <UserProfileDependentsBar
            currentUser={{ id: memberId }}
            dependents={dependents}
            currentSelectedTab={person}
            onDependentChange={({ id }) => setChosenId(id)}
          />
        )}
        <CoverNote person={person} />
        {cover && mayBeCovered === false && (
          <PreCareNotCovered beneficiary={person.user} healthCoverage={cover} />
        )}
        {mayBeCovered && (
          <>
            <Text>{t('app:preCare.documents.paragraph')}</Text>
            {!isOnFile && <BlankForm />}
            <DeclarationCard
              title={t('app:preCare.documents.card')}
              localFile={localFile}
              onPick={setLocalFile}
            />
          </>
        )}
        {mayBeCovered === undefined &&
          (hasFailed ? (
            <IncompleteNotice
              message={t('app:preCare.coverFailed', { firstName: person.user.firstName ?? '' })}
              onRetry={retry}
            />
          ) : (
            <Loader color="brand" />
          ))}
      </VStack>
    </StepPage>
  )
}
