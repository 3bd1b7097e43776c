import { Alert, Box, HStack, List, Plimsy, Screen, Text, VStack } from '@/design-system'
import { ContactUsLink } from './support-chat/ContactUsLink'
import { useT } from '../../typed'
import type { HelpArticle } from './content'
import { HelpContentItem } from './HelpContentItem'
import { RichText } from './rich-text/RichText'
import { createHelpContentElement, resolved } from './rules'
import { UserFeedbackHelpCenterArticle } from './UserFeedbackHelpCenterArticle'

export function HelpArticleContentV2({ helpArticle }: { helpArticle: HelpArticle }) {
  const t = useT()
  const { slug, title, tag, body, alertWithQuestionPlimsy: question } = helpArticle
  const related = resolved(helpArticle.relatedArticles).map((entry) => createHelpContentElement(entry, true))
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Screen.Title title={title} />
        <VStack gap="$px40" sx={{ flexGrow: 1, paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack gap="$px16" sx={{ flexGrow: 1 }}>
            {question ? (
              <Alert color="informative" icon={null}>
                <HStack gap="$px12" sx={{ alignItems: 'center' }}>
                  <Plimsy size={40} />
                  <Text color="grey800" sx={{ flex: 1 }}>
                    {question}
                  </Text>
                </HStack>
              </Alert>
            ) : null}
            <RichText document={body} />
          </VStack>
          {related.length > 0 && (
            <Box>
              <List.Header title={t('helpCenter:helpArticleScreen.relatedArticles.title')} />
              {related.map((item, index) => (
                <HelpContentItem key={`${index}_${item.slug}`} item={item} />
              ))}
            </Box>
          )}
          <UserFeedbackHelpCenterArticle
            helpCenterArticleSlug={slug}
            helpCenterArticleTitle={title}
            helpCenterArticleParents={[]}
          />
          <ContactUsLink
            page="help_article_footer_contact"
            display="double-question-mark"
            title={t('helpCenter:helpSection.contactCare.title')}
            initialMessage={t('app:footerContact.contactCare.initialMessage', { title })}
            helpCenterContext={{ slugs: [slug], tag }}
          />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
