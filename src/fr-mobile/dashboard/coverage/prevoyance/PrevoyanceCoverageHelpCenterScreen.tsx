import { useCurrentUserId } from '@/api-sdk/core'
import { useUserAllPrevoyanceContractsQuery } from '@/api-sdk/fr/insurance/contracts'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { isUserStateWithCompany } from '@/api-sdk/fr/insurance/userStateRules'
import { useIndexedUserStatesQuery, useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { Accordion, Alert, ParagraphNext, ServiceButton, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getFirstDayAtWork } from '../../../policy/jobToCome'
import { policyIsAni } from '../../../policy/policyRules'
import { useHasNoPrevoyance } from '../../../policy/useHasNoPrevoyance'
import { useT, type FrScreen } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { CoveragePage } from '../CoveragePage'
import { ArticleLink } from './ArticleLink'

export default function PrevoyanceCoverageHelpCenterScreen({
  navigation,
}: FrScreen<'PrevoyanceCoverageHelpCenter'>) {
  const t = useT()
  const userId = useCurrentUserId()
  // Those of a job to come are among them.
  const contracts = useUserAllPrevoyanceContractsQuery(userId, undefined)
  const startDate = useUserStatesQuery(userId, false, false, { select: getFirstDayAtWork }).data
  const hasNone = useHasNoPrevoyance()
  const { active, former } = useIndexedUserStatesQuery(userId).data.byStatus
  const hasLeft = !startDate && former.some(isUserStateWithCompany) && !active.some(isUserStateWithCompany)
  // The job's state outlasts it during portability, which only begins once its end is proved.
  const isAfterJob = policyIsAni(useUserPolicyQuery(userId).data, useToday()) || hasLeft
  const kind = isAfterJob ? 'afterJob' : 'content'
  const linesOf = {
    declaration: t.list(`app:prevoyanceQuickHelpCenter.section.declaration.${kind}`),
    documents: t.list('app:prevoyanceQuickHelpCenter.section.documents.content'),
    coverage: t.list(`app:prevoyanceQuickHelpCenter.section.coverage.${kind}`),
  }
  return (
    <CoveragePage title={t('app:prevoyanceQuickHelpCenter.title')}>
      <VStack gap="$px12">
        {!contracts.data && <PendingSection queries={[contracts]} />}
        {hasNone && (
          <Alert
            variant="informative"
            title={t('app:prevoyanceQuickHelpCenter.none.title')}
            description={t('app:prevoyanceQuickHelpCenter.none.description')}
          />
        )}
        {contracts.data?.length && startDate ? (
          <Alert
            variant="informative"
            description={t('app:prevoyanceQuickHelpCenter.notBefore', { startDate })}
          />
        ) : null}
        {contracts.data?.map(({ id, companyName, prevoyancePlanId }) => (
          <ServiceButton
            key={id}
            icon="UmbrellaHeart"
            iconGradient="orange-to-purple"
            title={t('app:prevoyanceQuickHelpCenter.cta')}
            subtitle={contracts.data.length > 1 ? companyName : undefined}
            onPress={() => navigation.navigate('PrevoyanceCoverageTable', { planId: prevoyancePlanId })}
          />
        ))}
        {(hasNone ? [] : (['declaration', 'documents', 'coverage'] as const)).map((section) => (
          <Accordion key={section} title={t(`app:prevoyanceQuickHelpCenter.section.${section}.title`)}>
            <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
              {linesOf[section].map((line) => (
                <ParagraphNext key={line}>{line}</ParagraphNext>
              ))}
              {section !== 'documents' && !(isAfterJob && section === 'declaration') && (
                <ArticleLink about={section}>
                  {t(`app:prevoyanceQuickHelpCenter.section.${section}.cta`)}
                </ArticleLink>
              )}
            </VStack>
          </Accordion>
        ))}
        {/* What a relative's employer has agreed for their family isn't among the reader's own contracts. */}
        <ContactUsLink page="prevoyance" title={t('app:prevoyanceQuickHelpCenter.relative')} />
      </VStack>
    </CoveragePage>
  )
}
