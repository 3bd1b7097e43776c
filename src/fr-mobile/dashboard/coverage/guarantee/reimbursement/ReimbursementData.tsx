import { useState } from 'react'
import { GuaranteeBeneficiaryType } from '@/api-sdk/fr/enums/guarantees'
import type { HealthGuaranteeV2, SubGuarantee } from '@/api-sdk/fr/records/guarantee'
import { Accordion, Button, Em, Heading, TabList, Text, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { inTableOrder } from '../../categories/categories'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import {
  hasEstimates,
  hasMoreSubGuarantees,
  isGuaranteeSplitInAdultChild,
  mainSubGuarantees,
} from '../guaranteeRules'
import { Estimates } from './Estimates'
import { ReimbursementDisplay } from './ReimbursementDisplay'

interface Props {
  healthGuarantee: HealthGuaranteeV2
}

const { Adult, Child, All } = GuaranteeBeneficiaryType

/** Gives an accordion's `onToggle`. Only opening counts. */
function useTrackOpening() {
  const { trackEvent } = useTracking()
  return (content: string, shortCode: string) => (isOpen: boolean) => {
    if (!isOpen) return
    trackEvent({
      name: 'toggled_item_opened',
      properties: { name: 'reimbursement_data', content, item: { short_code: shortCode } },
    })
  }
}

const MainTitle = ({ title }: { title: string }) => (
  <Heading variant="sm" marginBottom={0}>
    {title}
  </Heading>
)

export function ReimbursementData({
  healthGuarantee,
  onSeeAllGuaranteesPressed,
}: Props & { onSeeAllGuaranteesPressed(): void }) {
  const { title, shortCode, subGuarantees, isReimbursedBySecu, isReimbursedBySecuOrKivo } = healthGuarantee
  const t = useT()
  const trackOpening = useTrackOpening()
  const heading = t('coverageTable:healthGuaranteeDetail.views.global.heading')
  const only = subGuarantees.length === 1 && subGuarantees[0]

  if (only) {
    return (
      <VStack gap="$px16">
        {isReimbursedBySecuOrKivo && <MainTitle title={heading} />}
        <ReimbursementDisplay subGuarantee={only} />
        {hasEstimates(only.reimbursementInfo) && (
          <Accordion
            title={t('coverageTable:healthGuaranteeDetail.views.global.estimationTitle')}
            onToggle={trackOpening(title, shortCode)}
          >
            <Estimates
              entries={only.reimbursementInfo}
              isReimbursedBySecu={isReimbursedBySecu}
              shortCode={only.shortCode}
            />
          </Accordion>
        )}
      </VStack>
    )
  }

  const hasMore = hasMoreSubGuarantees(healthGuarantee)
  return (
    <VStack gap="$px16">
      <ComplexGuaranteeReimbursementData
        healthGuarantee={healthGuarantee}
        subGuarantees={mainSubGuarantees(healthGuarantee)}
        mainTitle={heading}
        showDescription={!hasMore}
      />
      {hasMore && (
        <Button variant="secondary" onPress={() => onSeeAllGuaranteesPressed()}>
          {t('coverageTable:healthGuaranteeDetail.views.global.seeAllGuarantees')}
        </Button>
      )}
    </VStack>
  )
}

export function AllSubGuarantees({ healthGuarantee }: Props) {
  return (
    <VStack gap="$px16">
      <ComplexGuaranteeReimbursementData
        healthGuarantee={healthGuarantee}
        subGuarantees={inTableOrder(healthGuarantee.subGuarantees)}
        showDescription
      />
      {healthGuarantee.helpText ? (
        <Text color="grey700">
          <Em>{healthGuarantee.helpText}</Em>
        </Text>
      ) : null}
    </VStack>
  )
}

interface ComplexProps extends Props {
  subGuarantees: SubGuarantee[]
  mainTitle?: string
  showDescription?: boolean
}

function ComplexGuaranteeReimbursementData({
  healthGuarantee,
  subGuarantees,
  mainTitle,
  showDescription,
}: ComplexProps) {
  const t = useT()
  const trackOpening = useTrackOpening()
  const [selectedIndex, setSelectedIndex] = useState(0)
  const tabs = [Adult, Child].map((type) => ({
    type,
    title: t(`coverageTable:healthGuaranteeDetail.views.global.reimbursementDataTabs.${type}Tab`),
  }))
  const shown = subGuarantees.filter(({ beneficiaryType }) =>
    [All, tabs[selectedIndex]?.type].includes(beneficiaryType),
  )

  return (
    <VStack gap="$px16">
      {isGuaranteeSplitInAdultChild(healthGuarantee) && (
        <TabList
          variant="secondary"
          aria-label={t('coverageTable:healthGuaranteeDetail.views.global.reimbursementDataTabs.label')}
          items={tabs}
          selectedIndex={selectedIndex}
          onPress={setSelectedIndex}
          contentContainerStyle={{ paddingHorizontal: 0 }}
        />
      )}
      {mainTitle ? <MainTitle title={mainTitle} /> : null}
      <VStack gap="$px8">
        {shown.map((sub) => (
          <Accordion
            key={`${sub.shortCode} ${sub.beneficiaryType} ${sub.title}`}
            title={sub.subTitle ? `${sub.title} (${sub.subTitle})` : sub.title}
            onToggle={trackOpening(`${healthGuarantee.title} - ${sub.title}`, sub.shortCode)}
          >
            <VStack gap="$px16">
              <ReimbursementDisplay subGuarantee={sub} hasDarkBackground />
              <Estimates
                entries={sub.reimbursementInfo}
                isReimbursedBySecu={healthGuarantee.isReimbursedBySecu}
                shortCode={sub.shortCode}
              />
              {showDescription && sub.description ? (
                <TemplatedText text={sub.description} size="size16" />
              ) : null}
            </VStack>
          </Accordion>
        ))}
      </VStack>
    </VStack>
  )
}
