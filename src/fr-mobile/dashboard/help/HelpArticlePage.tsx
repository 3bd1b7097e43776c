/*
 * Frames an article for both the older and the newer layout: title, an optional highlighted
 * question, the rich text body and then whatever the caller passes as children.
 */
import type { ReactNode } from 'react'
import { Alert, HStack, Plimsy, Text, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import type { HelpArticle } from './content'
import { RichText } from './rich-text/RichText'

/** An article from its title to its last line. What follows it stands at the foot of a short one. */
export function HelpArticlePage({ article, children }: { article: HelpArticle; children: ReactNode }) {
  const { title, alertWithQuestionPlimsy: question, body } = article
  // Both stacks grow. On a short article the inner one takes up the spare height and so pushes the
  // children down. An empty question counts as none and leaves out the alert.
  return (
    <ScreenContainer title={title}>
      <VStack gap="$px40" sx={{ flexGrow: 1 }}>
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
        {children}
      </VStack>
    </ScreenContainer>
  )
}
