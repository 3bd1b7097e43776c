import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { useSpace } from '@/api-sdk/content/spaces'
import { Box, Screen } from '@/design-system'
import { ButtonsSection, Section } from '@/features/programs/cards/Section'
import { ContentCard } from '@/features/spaces/cards/ContentCard'
import { useT } from '../../../typed'
import { PreventionArticleClinicCTA } from '../care-buttons/article/PreventionArticleClinicCTA'
import { PreventionArticleContentCTA } from '../care-buttons/article/PreventionArticleContentCTA'
import { PreventionArticleCoverageCTA } from '../care-buttons/article/PreventionArticleCoverageCTA'
import { PreventionArticleGuaranteeCTA } from '../care-buttons/article/PreventionArticleGuaranteeCTA'
import { PreventionArticleSpaceCTA } from '../care-buttons/article/PreventionArticleSpaceCTA'
import { selectActions, selectNextArticle } from './whatFollows'

interface Props {
  preventionArticle: PreventionArticleRecord
  /** The space that the member came from. */
  spaceId?: string
  onOpenOtherArticle(articleId: string): void
}

/** Below an article: the next one, and what the member can do now. */
export function ExtraSection({ preventionArticle, spaceId, onOpenOtherArticle }: Props) {
  const t = useT()
  const { data: space, isLoading } = useSpace({ spaceId: spaceId ?? preventionArticle.space?.id })
  // What the space adds would push the buttons away from under a finger.
  if (isLoading) return null

  const nextArticle = selectNextArticle({ preventionArticle, space })
  const actions = selectActions({ preventionArticle, space, comesFromSpace: Boolean(spaceId) })
  if (!nextArticle && !actions) return null
  return (
    <Box sx={{ ...roundFoot, backgroundColor: 'grey50' }}>
      <Box sx={{ ...roundFoot, height: 24, marginBottom: '$px16', backgroundColor: 'white' }} />
      <Screen.Wrapper>
        {nextArticle && (
          <Section title={t('app:preventionArticleScreen.nextArticle')}>
            <ContentCard
              item={nextArticle}
              spaceSlug={space?.slug}
              onPress={() => onOpenOtherArticle(nextArticle.id)}
            />
          </Section>
        )}
        {actions && (
          <ButtonsSection title={t('app:preventionArticleScreen.takeAction')}>
            {actions.buttons.map(({ id, buttonTitle, healthProfessionalSpecialty, screenName }) => (
              <PreventionArticleContentCTA
                key={id}
                {...{ buttonTitle, healthProfessionalSpecialty, screenName, preventionArticle }}
              />
            ))}
            {actions.clinic && (
              <PreventionArticleClinicCTA {...actions.clinic} {...{ space, preventionArticle }} />
            )}
            {actions.space && (
              <PreventionArticleSpaceCTA space={actions.space} preventionArticle={preventionArticle} />
            )}
            {actions.healthGuaranteeCode && (
              <PreventionArticleGuaranteeCTA
                healthGuaranteeCode={actions.healthGuaranteeCode}
                preventionArticle={preventionArticle}
              />
            )}
            {actions.coverageCategory && (
              <PreventionArticleCoverageCTA
                coverageCategory={actions.coverageCategory}
                preventionArticle={preventionArticle}
              />
            )}
          </ButtonsSection>
        )}
      </Screen.Wrapper>
    </Box>
  )
}

const roundFoot = { borderBottomLeftRadius: 24, borderBottomRightRadius: 24 }
