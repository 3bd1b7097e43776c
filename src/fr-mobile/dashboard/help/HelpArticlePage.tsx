import type { ReactNode } from 'react'
import { Alert, HStack, Plimsy, Screen, Text, VStack } from '@/design-system'
import type { HelpArticle } from './content'
import { RichText } from './rich-text/RichText'

/** An article from its title to its last line. What follows it stands at the foot of a short one. */
export function HelpArticlePage({ article, children }: { article: HelpArticle; children: ReactNode }) {
  const { title, alertWithQuestionPlimsy: question, body } = article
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
          {children}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
