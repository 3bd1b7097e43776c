import { Box, Divider, ListHeader, ListItem, Text, VStack, type IconProps } from '@/design-system'
import { useAppSelector } from '../../../../store/hooks'
import { ContactUsLink } from '../../../help/support-chat/ContactUsLink'
import { useT, type FrScreen } from '../../../../typed'
import { useAudienceTagsQuery } from '../../../help/queries'
import { isHelpContentAllowedForAudience } from '../../../help/rules'
import { getHelpContentsByGuarantee } from '../../../help/self-help/selfHelp'
import { CoveragePage } from '../../CoveragePage'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import { RemainingUsageForHealthGuarantee } from '../../usage/RemainingUsageForHealthGuarantee'
import { useNoFeatureRedirection } from '../../useNoFeatureRedirection'
import { UserFeedbackHealthGuarantee } from '../UserFeedbackHealthGuarantee'
import { CoverageValue } from './CoverageValue'
import { HelpContentListEntry } from './HelpContentListEntry'
import { addGuaranteeCellComment, CoveredBySecuString, displayTotalRefund } from './valueCell'

export default function HealthGuaranteeDetailScreen({
  navigation,
  route,
}: FrScreen<'HealthGuaranteeDetail'>) {
  const { healthGuarantee } = route.params
  const {
    title,
    emojis,
    shortCode,
    remainingUsageCodes,
    templatedSsClaim,
    templatedClaimNonOptam,
    templatedClaim100PcSante,
  } = healthGuarantee
  const t = useT()
  const noFeatureRedirection = useNoFeatureRedirection()
  const helpRow = (text: 'brss' | 'optam' | 'health', modal: string) => (
    <HealthGuaranteeActionButton
      visual="Document"
      label={t(`coverageTable:cta.${text}.title`)}
      onPress={() => navigation.navigate('TemplatedTextModal', { modal })}
    />
  )

  return (
    <CoveragePage title={title} emojis={emojis}>
      <VStack gap="$px16">
        {displayTotalRefund(shortCode) ? (
          <Text weight="medium">
            {addGuaranteeCellComment(t('coverageTable:healthGuaranteeDetail.totalRefund'), healthGuarantee)}
          </Text>
        ) : (
          <CoverageValue item={healthGuarantee} />
        )}
        {templatedSsClaim && templatedSsClaim !== CoveredBySecuString ? (
          <TemplatedText text={templatedSsClaim} size="size14" color="grey700" />
        ) : null}
        {!noFeatureRedirection && (
          <RemainingUsageForHealthGuarantee shortCodes={remainingUsageCodes ?? [shortCode]} />
        )}
        <Box>
          <ListHeader title={t('coverageTable:helpSection.title')} />
          {helpRow('brss', 'brssHelp')}
          {templatedClaimNonOptam ? helpRow('optam', 'casHelp') : null}
          {templatedClaim100PcSante ? helpRow('health', 'health100pcHelp') : null}
          {!noFeatureRedirection && <HelpContents title={title} />}
        </Box>
        {!noFeatureRedirection && (
          <>
            <UserFeedbackHealthGuarantee healthGuaranteeTitle={title} />
            <ContactUsLink page="coverage" healthGuarantee={healthGuarantee} />
          </>
        )}
      </VStack>
    </CoveragePage>
  )
}

function HelpContents({ title }: { title: string }) {
  const map = useAppSelector(({ helpCenter }) => helpCenter.selfHelpMap)
  const { userAudienceTags } = useAudienceTagsQuery()
  return getHelpContentsByGuarantee(title, map)
    ?.filter((content) => isHelpContentAllowedForAudience(content, { userAudienceTags }))
    .map((content) => <HelpContentListEntry key={content.id} helpContent={content} />)
}

function HealthGuaranteeActionButton({
  visual,
  label,
  onPress,
}: Pick<IconProps, 'visual'> & { label: string; onPress(): void }) {
  return (
    <>
      <ListItem
        variant="action"
        title={label}
        decorProps={{ type: 'icon', visual, variant: 'action', size: 'size24' }}
        hideCaret
        onPress={onPress}
      />
      <Divider />
    </>
  )
}
