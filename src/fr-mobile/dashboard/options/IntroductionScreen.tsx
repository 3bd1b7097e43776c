import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthCoverageQuery } from '@/api-sdk/fr/insurance/healthCoverage'
import { Button, Screen, Text } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getHeldOption } from '../../policy/policyOptions'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useT, type FrScreen } from '../../typed'
import { useContactUs } from '../help/support-chat/useContactUs'
import { getComparedLevels, getObstacle, hasLowerOption } from './choices'
import { HeldOptionRow } from './HeldOptionRow'
import { OptionNews } from './OptionNews'
import { OptionsTable } from './table/OptionsTable'
import { useFlowTitle } from './useFlowTitle'
import { useOptionOffer } from './useOptionOffer'

const TEXTS = 'app:subscribeOptionIntroduction'

export default function SubscribeOptionIntroduction({ navigation }: FrScreen<'SubscribeOptionIntroduction'>) {
  const t = useT()
  const title = useFlowTitle()
  const contactUs = useContactUs()
  const family = useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId()).data
  const { offer, queries } = useOptionOffer()
  const bundleVersion = offer?.settings.contract.bundleVersion
  const levels = offer ? getComparedLevels(offer) : []
  const tables = useHealthCoverageQuery.many(
    levels.map((option) => ({ byHealthPlanBundleVersion: bundleVersion, healthPlanOption: option })),
    { enabled: true },
  )
  const columns = levels.flatMap((optionNumber, index) => {
    const coverage = tables[index]?.data
    return coverage ? [{ optionNumber, coverage }] : []
  })
  if (offer === undefined || columns.length < levels.length) {
    return <PendingPage queries={[...queries, ...tables]} />
  }

  const page = {
    navTitle: title,
    leftItem: null,
    rightItem: <Screen.BackButton visual="CloseAlt" />,
  }
  if (!offer || !columns.length) {
    const obstacle = offer ? getObstacle(offer) : 'noOption'
    return (
      <StepPage
        {...page}
        title={t(`${TEXTS}.${obstacle}.title`)}
        subtitle={t(`${TEXTS}.${obstacle}.text`, { day: offer?.settings.availableFrom })}
      />
    )
  }

  const held = getHeldOption(offer.settings)
  const isFree = offer.payers.option === 'nobody'
  const compare = () =>
    navigation.navigate('SubscribeOptionCompareCoverage', {
      bundleVersion: offer.settings.contract.bundleVersion,
      subscribedOptionNumber: held?.optionNumber,
    })
  return (
    <StepPage
      {...page}
      title={held ? t('app:heldOption.title', { optionNumber: held.optionNumber }) : t(`${TEXTS}.title`)}
      subtitle={t(`${TEXTS}.subtitle.${offer.payers.option}`)}
    >
      <OptionNews offer={offer} />
      {held && !isFree && <HeldOptionRow offer={offer} optionNumber={held.optionNumber} />}
      {tables.some(({ isIncomplete }) => isIncomplete) && (
        <IncompleteNotice onRetry={() => Promise.all(tables.map(({ refetch }) => refetch()))} />
      )}
      {!isFree && family?.length !== 1 && (
        <Text size="size14" color="grey700">
          {t(`${TEXTS}.prices`)}
        </Text>
      )}
      {hasLowerOption(offer) && (
        <Text>
          {t.rich(`${TEXTS}.lower`, {
            contactLink: <InlineLink onPress={() => contactUs({ page: 'option' })} />,
          })}
        </Text>
      )}
      <OptionsTable
        offer={offer}
        columns={columns}
        onOptionAdded={(selectedOptionNumber) =>
          navigation.navigate('SubscribeOptionSummary', { selectedOptionNumber })
        }
      />
      <Button variant="plain" onPress={compare}>
        {t(`${TEXTS}.compare`)}
      </Button>
    </StepPage>
  )
}
