import { useState, type ReactNode } from 'react'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import type { Parcours } from '@/api-sdk/fr/enums/healthProfessionals'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Action, getPlimsyForUser, Paragraph } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { fullNameOf } from '@/foundation/strings'
import { getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'
import { useT, type FrScreen } from '../../../typed'
import { LoadFailure, WithPlaceOfPractice } from '../WithPlaceOfPractice'
import { AMELI_PARCOURS_DE_SOINS } from './helpLinks'
import { ageOf, exemptionOf, REFERRALS } from './pathway'

export default function EstimatorParcoursSoinsScreen({
  navigation,
  route,
}: FrScreen<'EstimatorParcoursSoins'>) {
  const { selectBeneficiaries, beneficiaryAge, ...ids } = route.params
  const t = useT()
  const [patient, setPatient] = useState(selectBeneficiaries ? undefined : { age: beneficiaryAge })
  const estimate = (parcours: Parcours, age?: number | null) =>
    navigation.navigate('Estimation', { ...ids, parcours, beneficiaryAge: age })

  function choose(person: Beneficiary, specialityId?: string) {
    const exemption = exemptionOf(specialityId, person)
    if (exemption) estimate(exemption, ageOf(person))
    else setPatient({ age: ageOf(person) })
  }

  if (!patient)
    return (
      <WithPlaceOfPractice ids={ids} title={t('app:estimatorParcoursSoinsScreen.title')}>
        {({ place }) => <WhoIsItFor onChoose={(person) => choose(person, place.executantSpecialityId)} />}
      </WithPlaceOfPractice>
    )
  return (
    <Question step="ordonnance">
      {REFERRALS.map(({ parcours, text, emoji }) => (
        <Action
          key={parcours}
          title={t(`app:estimatorParcoursSoinsScreen.ordonnance.listItem.${text}`)}
          decorProps={{ type: 'emoji', visual: emoji }}
          onPress={() => estimate(parcours, patient.age)}
        />
      ))}
    </Question>
  )
}

function WhoIsItFor({ onChoose }: { onChoose: (person: Beneficiary) => void }) {
  const t = useT()
  const userId = useCurrentUserId()
  const { data, error, refetch } = useBeneficiariesQuery(userId)
  if (!data && error) return <LoadFailure error={error} onRetry={refetch} />
  if (!data) return <LoadingScreenContainer title={t('app:estimatorParcoursSoinsScreen.title')} />
  return (
    <Question step="beneficiaries">
      {getNonEndedNorCancelledBeneficiaries(data).map((person) => {
        const mark = isSameId(person.userId, userId)
          ? t('app:estimatorParcoursSoinsScreen.beneficiaries.listItem.first')
          : ''
        return (
          <Action
            key={person.id}
            title={`${fullNameOf(person)}${mark}`}
            decorProps={{ type: 'plimsy', ...getPlimsyForUser(person) }}
            onPress={() => onChoose(person)}
          />
        )
      })}
    </Question>
  )
}

function Question({ step, children }: { step: 'beneficiaries' | 'ordonnance'; children: ReactNode }) {
  const t = useT()
  return (
    <StepPage
      navTitle={t('app:estimatorParcoursSoinsScreen.title')}
      title={t(`app:estimatorParcoursSoinsScreen.${step}.header`)}
    >
      <Paragraph size="size16" color="grey700">
        {t.rich(`app:estimatorParcoursSoinsScreen.${step}.paragraph.first`, {
          link: <InlineLink href={AMELI_PARCOURS_DE_SOINS} />,
        })}
      </Paragraph>
      {children}
    </StepPage>
  )
}
