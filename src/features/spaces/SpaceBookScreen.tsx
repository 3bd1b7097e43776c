/*
 * Shows one book of a space with its cover, author, review and where to find it. The book isn't
 * fetched by itself: the space is loaded by its slug and searched for the book's id. Until the
 * book is found a pending page takes its place, which covers loading as well as a book that is
 * gone.
 */
import { useSpaceWithSlug, type BookRecord } from '@/api-sdk/content/spaces'
import { Button, HStack, Screen, Text, VStack } from '@/design-system'
import { pressOfAddress } from '@/shared/common-mobile/rich-text/RichRun'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT, type SpacesScreen } from './typed'

export default function SpaceBookScreen({ route }: SpacesScreen<'SpaceBookScreen'>) {
  const { bookId, spaceSlug } = route.params
  const space = useSpaceWithSlug({ slug: spaceSlug })
  // An id that the loaded space doesn't hold gives undefined, just as a space without data does.
  const book = space.data?.books.find(({ id }) => id === bookId)
  if (book) return <BookPage book={book} />
  // A link without a slug asks for nothing that exists.
  return <PendingPage queries={space.isEnabled ? [space] : []} mayBeGone />
}

/**
 * Split from the screen so that it starts with a book that was found and needs no checks for a
 * missing one.
 */
function BookPage({ book }: { book: BookRecord }) {
  const t = useT()
  const { title, author, authorImage, coverImage, description, purchaseUrl, review } = book
  // Decides between two forms: with a handler, the fixed button appears below the page; without
  // one, a non-empty `purchaseUrl` is printed as text; with neither, nothing about finding the
  // book is shown.
  const openShop = pressOfAddress(purchaseUrl)

  const portrait = (
    <HStack gap="$px8" sx={{ alignItems: 'center', marginTop: '$px8' }}>
      <DatoImage image={authorImage} width={32} height={32} style={{ borderRadius: 16 }} />
      <Text color="grey700">{author}</Text>
    </HStack>
  )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          centered
          header={<DatoImage image={coverImage} width={144} style={{ borderRadius: 8, marginBottom: 16 }} />}
          title={title}
          footer={portrait}
        />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack gap="$px4" sx={{ padding: '$px16', borderRadius: '$px16', backgroundColor: '$pink50' }}>
            <Text weight="medium">{t('spaces:space.books.favoriteOf', { reviewerName: review.author })}</Text>
            <Text color="grey800">{review.content}</Text>
          </VStack>
          <Text color="grey800">{description}</Text>
          {!openShop && purchaseUrl ? (
            <VStack gap="$px4">
              <Text weight="medium">{t('spaces:book.whereToFind')}</Text>
              <Text color="grey800">{purchaseUrl}</Text>
            </VStack>
          ) : null}
        </VStack>
      </Screen.ScrollView>
      {openShop && (
        <Screen.FixedActionArea>
          <Button size="lg" onPress={openShop}>
            {t('spaces:book.whereToFind')}
          </Button>
        </Screen.FixedActionArea>
      )}
    </Screen.Container>
  )
}
