import {
  BaseText,
  Box,
  Button,
  Card,
  DocumentUpload,
  HStack,
  Icon,
  IconButton,
  PressArea,
  ProgressBar,
  type Color,
  type Sx,
} from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { parseMimeType } from '@/foundation/files'
import { formatPercentage } from '@/foundation/money'
import { useFrNavigation, useT } from '../../../typed'
import { PagePile, PILE_WIDTH } from './PagePile'
import type { PaperState } from './paper'
import { usePickPage } from './usePickPage'

interface Props {
  title: string
  /** What is expected, and then how the chosen paper stands. */
  subtitle?: string
  /** None yet: the card invites the member to choose the first. */
  pages?: readonly LocalFile[]
  state?: PaperState
  /** From 0 to 1, while the paper is on its way. */
  progress?: number
  /** Gets the first page at once, and all of them whenever one is added or taken out. */
  onPages?(pages: LocalFile[]): void
  onRemove?(): void
}

/** The card of one paper: an invitation to choose it, and then its pages. */
export function CustomDocumentUpload({ pages = [], onPages, ...props }: Props) {
  const pick = usePickPage((page) => onPages?.([...pages, page]))
  if (pages.length) return <LoadedCard {...props} {...{ pages, onPages }} onAdd={() => pick(pages.length)} />
  return <DocumentUpload title={props.title} subtitle={props.subtitle} onPress={() => pick(0)} />
}

const SUBTITLE_COLORS: Record<PaperState, Color> = {
  chosen: 'grey700',
  sending: 'grey700',
  sent: 'positive700',
  failed: 'negative700',
  known: 'negative700',
}

const GAP = 16
const summarySx: Sx = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: GAP, minHeight: 44 }

interface LoadedProps extends Omit<Props, 'pages'> {
  pages: readonly LocalFile[]
  onAdd(): void
}

function LoadedCard({ title, subtitle, pages, state = 'chosen', progress, ...on }: LoadedProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const show = ({ fileUri, mimeType }: LocalFile) =>
    navigation.navigate('DocumentPreview', {
      fileUri,
      documentType: mimeType ?? parseMimeType(fileUri),
      title,
    })
  const summary = (
    <>
      <PagePile pages={pages} />
      <Box sx={{ flex: 1 }}>
        <BaseText weight="medium" numberOfLines={1}>
          {title}
        </BaseText>
        {subtitle ? (
          <BaseText size="size14" color={SUBTITLE_COLORS[state]}>
            {subtitle}
          </BaseText>
        ) : null}
      </Box>
    </>
  )
  return (
    <Card>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        {on.onRemove ? (
          <PressArea sx={{ ...summarySx, pressStyle: { opacity: 0.6 } }} onPress={() => show(pages[0]!)}>
            {summary}
          </PressArea>
        ) : (
          <Box sx={summarySx}>{summary}</Box>
        )}
        {progress !== undefined && (
          <BaseText aria-hidden size="size14" color="grey700">
            {formatPercentage(progress, 0)}
          </BaseText>
        )}
        {state === 'sent' && <Icon visual="RoundedCheck" size="size24" variant="positive" />}
        {on.onRemove && (
          <IconButton
            variant="secondary"
            visual="Trash"
            accessibilityLabel={t('frShared:customDocumentUpload.remove', { title })}
            onPress={() => on.onRemove?.()}
          />
        )}
      </HStack>
      {progress !== undefined && (
        <ProgressBar
          size="sm"
          color="action"
          progress={progress}
          aria-label={title}
          style={{ marginLeft: PILE_WIDTH + GAP, marginTop: -4 }}
        />
      )}
      {on.onPages && pages.length > 1 && <PageRows {...{ pages, show }} onPages={on.onPages} />}
      {on.onPages && (
        <Button
          size="sm"
          variant="plain"
          icon="Plus"
          sx={{ alignSelf: 'flex-start', marginLeft: PILE_WIDTH }}
          onPress={on.onAdd}
        >
          {t('frShared:postCareActionsScreenV2.summaryUploadDoc.button.addPage')}
        </Button>
      )}
    </Card>
  )
}

interface PageRowsProps {
  pages: readonly LocalFile[]
  show(page: LocalFile): void
  onPages(pages: LocalFile[]): void
}

const PageRows = ({ pages, show, onPages }: PageRowsProps) => {
  const t = useT()
  return pages.map((page, index) => (
    <HStack key={page.fileUri} gap="$px8" sx={{ alignItems: 'center', marginLeft: PILE_WIDTH + GAP }}>
      <PressArea sx={{ flex: 1, minHeight: 44, justifyContent: 'center' }} onPress={() => show(page)}>
        <BaseText size="size14">
          {t('commonMobile:documentPreview.page', { page: index + 1, total: pages.length })}
        </BaseText>
      </PressArea>
      <IconButton
        variant="secondary"
        visual="Trash"
        accessibilityLabel={t('commonMobile:documentPreview.takeOut', { page: index + 1 })}
        onPress={() => onPages(pages.filter((one) => one !== page))}
      />
    </HStack>
  ))
}
