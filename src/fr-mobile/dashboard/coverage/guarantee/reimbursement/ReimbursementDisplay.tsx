import { useWindowDimensions } from 'react-native'
import type { GuaranteeReimbursementType } from '@/api-sdk/fr/enums/guarantees'
import type { ReimbursementInfoEntry, SubGuarantee } from '@/api-sdk/fr/records/guarantee'
import { Heading, HStack, Tag, Text, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import { inEntryOrder } from '../guaranteeRules'

const TAGS = {
  optam: { label: 'optam', color: 'action' },
  non_optam: { label: 'nonOptam', color: 'pink' },
  on_100_pct_sante: { label: 'on100PctSante', color: 'action' },
  non_100_pct_sante: { label: 'non100PctSante', color: 'pink' },
  conventionne: { label: 'conventionne', color: 'action' },
  non_conventionne: { label: 'nonConventionne', color: 'pink' },
  panier_libre: { label: 'panierLibre', color: 'action' },
  panier_maitrise: { label: 'panierMaitrise', color: 'action' },
  all: { label: 'all', color: 'lightgrey' },
} as const

const getTagColor = (type: GuaranteeReimbursementType, hasDarkBackground?: boolean) =>
  type === 'all' && hasDarkBackground ? 'white' : TAGS[type].color

/** Any narrower and words would break, so the amounts then stand one under the other. */
const COLUMN_WIDTH = 140

interface Ground {
  hasDarkBackground?: boolean
}

export function ReimbursementDisplay({
  subGuarantee,
  hasDarkBackground,
}: Ground & { subGuarantee: SubGuarantee }) {
  const { staticTemplatedClaim, staticTemplatedClaimAdditionalInfo, reimbursementInfo } = subGuarantee
  const t = useT()
  if (staticTemplatedClaim) {
    return (
      <VStack gap="$px8">
        <TemplatedText text={staticTemplatedClaim} size="size16" />
        {staticTemplatedClaimAdditionalInfo ? (
          <>
            <Heading variant="xs" marginBottom={0} sx={{ marginTop: '$px8' }}>
              {t('coverageTable:healthGuaranteeDetail.views.global.additionalInfo')}
            </Heading>
            <TemplatedText text={staticTemplatedClaimAdditionalInfo} size="size16" />
          </>
        ) : null}
      </VStack>
    )
  }
  if (!reimbursementInfo.some(({ templatedClaim }) => templatedClaim)) return null
  return (
    <HStack role="list" gap="$px12" sx={{ flexWrap: 'wrap' }}>
      {inEntryOrder(reimbursementInfo).map((entry, index) => (
        <ReimbursementAmountDisplayer key={index} entry={entry} hasDarkBackground={hasDarkBackground} />
      ))}
    </HStack>
  )
}

function ReimbursementAmountDisplayer({
  entry,
  hasDarkBackground,
}: Ground & { entry: ReimbursementInfoEntry }) {
  const { type, templatedClaim, templatedClaimSubtitle } = entry
  const t = useT()
  const { fontScale } = useWindowDimensions()
  return (
    <VStack
      role="listitem"
      gap="$px4"
      sx={{ flexGrow: 1, flexShrink: 1, flexBasis: COLUMN_WIDTH * fontScale, alignItems: 'center' }}
    >
      {/* A newer server may know more types. */}
      {Object.hasOwn(TAGS, type) && (
        <Tag color={getTagColor(type, hasDarkBackground)} highContrast numberOfLines={3}>
          {t(`coverageTable:reimbursementData.reimbursementType.${TAGS[type].label}`)}
        </Tag>
      )}
      <Text size="size16" weight="medium" textAlign="center">
        {templatedClaim}
      </Text>
      {templatedClaimSubtitle ? (
        <Text size="size14" color="grey700" textAlign="center">
          {templatedClaimSubtitle}
        </Text>
      ) : null}
    </VStack>
  )
}
