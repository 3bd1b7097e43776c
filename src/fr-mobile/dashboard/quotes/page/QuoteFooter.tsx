import { BaseText, ListHeader, VStack } from '@/design-system'
import { CollapsibleSection } from '@/shared/common-mobile/screens/CollapsibleSection'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useT } from '../../../typed'
import type { QuoteProps } from '../QuoteDocuments'

export function QuoteFooter({ document, withFAQ }: Pick<QuoteProps, 'document'> & { withFAQ?: boolean }) {
  const t = useT()
  return (
    <>
      {withFAQ && <QuoteFAQ />}
      <ContactUsLink
        page="quote_page"
        display="double-question-mark"
        document={document}
        title={t('frShared:quotePage.footer.ctaContactUs.title')}
        actionTitle={t('frShared:quotePage.footer.ctaContactUs.subtitle')}
      />
    </>
  )
}

function QuoteFAQ() {
  const t = useT()
  const questions = [
    {
      title: t('frShared:quotePage.faq.quoteValidity.title'),
      paragraphs: ([1, 2, 3] as const).map((rank) =>
        t(`frShared:quotePage.faq.quoteValidity.content${rank}`),
      ),
    },
    {
      title: t('frShared:quotePage.faq.quoteEstimation.title'),
      paragraphs: [t('frShared:quotePage.faq.quoteEstimation.content1')],
    },
    {
      title: t('frShared:quotePage.faq.brssOptam.title'),
      paragraphs: ([1, 2, 3, 4, 5] as const).map((rank) =>
        t(`frShared:quotePage.faq.brssOptam.content${rank}`),
      ),
    },
    {
      title: t('frShared:quotePage.faq.coverageUsage.title'),
      paragraphs: ([1, 2, 3, 4] as const).map((rank) =>
        t(`frShared:quotePage.faq.coverageUsage.content${rank}`),
      ),
    },
  ]
  return (
    <VStack gap="$px8">
      <ListHeader title={t('frShared:quotePage.faq.title')} />
      {questions.map(({ title, paragraphs }) => (
        <CollapsibleSection key={title} title={title}>
          <BaseText color="grey800">{paragraphs.join('\n\n')}</BaseText>
        </CollapsibleSection>
      ))}
    </VStack>
  )
}
