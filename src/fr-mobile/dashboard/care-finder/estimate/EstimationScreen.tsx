import { useState } from 'react'
import { useCareEstimatorQuery } from '@/api-sdk/fr/careEstimator'
import {
  PARCOURS_DE_SOINS_NOT_REQUIRED,
  PARCOURS_DE_SOINS_NOT_REQUIRED_AGE,
  type Parcours,
  type Sector,
} from '@/api-sdk/fr/enums/healthProfessionals'
import type { PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { HStack, Screen, SelectInput, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { LineBarChart } from '@/shared/common-mobile/charts/LineBarChart'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../typed'
import { getLocalizedSpecialityLabel } from '../labels'
import { getPlaceOfPracticeProfession } from '../placeRules'
import { LoadFailure, WithPlaceOfPractice } from '../WithPlaceOfPractice'
import { estimateVisit, getFeeChoices } from './amounts'
import { EstimationWarnings } from './EstimationWarnings'
import { isCareEstimationAllowed, REFERRALS } from './pathway'

const PAYERS = [
  { payer: 'ss', color: 'warning300' },
  { payer: 'kivo', color: 'pink500' },
  { payer: 'leftover', color: 'action500' },
] as const

export default function EstimationScreen({ route: { params } }: FrScreen<'Estimation'>) {
  return (
    <WithPlaceOfPractice ids={params}>
      {({ place }) => <Estimation place={place} answer={params.parcours} age={params.beneficiaryAge} />}
    </WithPlaceOfPractice>
  )
}

function Estimation({
  place,
  answer,
  age,
}: {
  place: PlaceOfPractice
  answer: Parcours
  age?: number | null
}) {
  const t = useT()
  const banner = usePolicyBanner()
  const query = useCareEstimatorQuery()
  const [parcours, setParcours] = useState(answer)
  const [sector, setSector] = useState<Sector>()
  if (!query.data && query.error) return <LoadFailure error={query.error} onRetry={query.refetch} />
  if (!query.data) return <LoadingScreenContainer />

  const configuration = isCareEstimationAllowed(place.executantSpecialityId, query)
  const choices = configuration ? getFeeChoices(configuration, place) : []
  const chosen = choices.find((choice) => choice.sector === sector) ?? choices[0]
  if (!configuration || !chosen)
    return <ErrorScreen leftItem={<Screen.BackButton />} title={t('app:estimationScreen.unavailable')} />

  const profession = getPlaceOfPracticeProfession(place)
  return (
    <StepPage
      banner={banner}
      title={t('app:estimationScreen.title')}
      subtitle={
        profession &&
        t('app:estimationScreen.subtitle', { speciality: getLocalizedSpecialityLabel(profession, t) })
      }
    >
      <VStack gap="$px16">
        <SelectInput
          label={t('app:estimationScreen.fee.label')}
          items={choices.map((choice) => ({
            value: choice.sector,
            label: t('app:estimationScreen.fee.choice', {
              fee: formatCentsAmountWithCurrency(choice.fee),
              sector: t(`app:healthProfessional.sectorLabels.${choice.sector}`),
            }),
          }))}
          value={chosen.sector}
          onChange={setSector}
        />
        {parcours === PARCOURS_DE_SOINS_NOT_REQUIRED || parcours === PARCOURS_DE_SOINS_NOT_REQUIRED_AGE ? (
          <Text color="grey700">{t(`app:estimationScreen.exemption.${parcours}`)}</Text>
        ) : (
          <SelectInput<Parcours>
            label={t('app:estimationScreen.parcours.label')}
            items={REFERRALS.map((one) => ({
              value: one.parcours,
              label: t(`app:estimationScreen.parcours.${one.text}`),
            }))}
            value={parcours}
            onChange={setParcours}
          />
        )}
        <Shares
          fee={chosen.fee}
          amounts={estimateVisit(configuration, { place, fee: chosen.fee, parcours, age })}
        />
        <EstimationWarnings parcours={parcours} sector={place.sector} />
        <Text size="size14" color="grey700">
          {t('app:estimationScreen.disclaimer')}
        </Text>
      </VStack>
    </StepPage>
  )
}

function Shares({ fee, amounts }: { fee: number; amounts: ReturnType<typeof estimateVisit> }) {
  const t = useT()
  return (
    <>
      <HStack
        aria-live="polite"
        gap="$px16"
        sx={{ flexWrap: 'wrap', justifyContent: 'space-between', marginTop: '$px8' }}
      >
        {PAYERS.map(({ payer, color }) => (
          <LabeledValueBox
            key={payer}
            label={t(`app:estimationScreen.payer.${payer}`)}
            value={formatCentsAmountWithCurrency(amounts[payer])}
            legendColor={color}
          />
        ))}
      </HStack>
      <LineBarChart
        parts={PAYERS.map(({ payer, color }) => ({ color, percentage: (100 * amounts[payer]) / fee }))}
      />
    </>
  )
}
