import type { BookRecord, HealthSpace } from '@/api-sdk/content/spaces'
import { BaseText, Card, HStack, Icon, VStack } from '@/design-system'
import { Section } from '@/features/programs/cards/Section'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../typed'

interface Props {
  space: HealthSpace
  onBookPress(bookId: string): void
}

export function BooksSection({ space, onBookPress }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()

  function open({ id }: BookRecord) {
    trackEvent({ name: 'button_clicked', properties: { name: 'show_book', content: id } })
    onBookPress(id)
  }

  return (
    <Section title={t('spaces:space.books.title')}>
      <VStack gap="$px16">
        {space.books.map((book) => (
          <Card key={book.id} onPress={() => open(book)}>
            <HStack gap="$px12" sx={{ alignItems: 'center' }}>
              <VStack gap="$px4" sx={{ flex: 1 }}>
                <BaseText size="size14" color="grey700" numberOfLines={2}>
                  {t('spaces:space.books.favoriteOf', { reviewerName: book.review.author })}
                </BaseText>
                <BaseText weight="medium" numberOfLines={2}>
                  {book.title}
                </BaseText>
                <HStack gap="$px4" sx={{ alignItems: 'center' }}>
                  <Icon visual="Profile" size="size16" color="grey700" />
                  <BaseText size="size14" color="grey700" sx={{ flexShrink: 1 }}>
                    {book.author}
                  </BaseText>
                </HStack>
              </VStack>
              <DatoImage
                image={book.coverImage}
                width={60}
                style={{ transform: [{ rotate: '3deg' }], borderRadius: 4, marginRight: 4 }}
              />
            </HStack>
          </Card>
        ))}
      </VStack>
    </Section>
  )
}
