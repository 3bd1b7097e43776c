import { Li, ParagraphNext, Ul, VStack } from '@/design-system'
import { CollapsibleSection } from '@/shared/common-mobile/screens/CollapsibleSection'
import { useT } from '../../../typed'

export function AttestationFlowCollapsibleExplanationStack() {
  const t = useT()
  return (
    <VStack gap="$px8">
      <CollapsibleSection
        title={t('frShared:teletransmission.uploadAttestation.page.whyActivateTeletransmission.title')}
      >
        <Ul indentLevel={0}>
          <Li>
            {t.rich('frShared:teletransmission.uploadAttestation.page.whyActivateTeletransmission.listItem1')}
          </Li>
          <Li>
            {t.rich('frShared:teletransmission.uploadAttestation.page.whyActivateTeletransmission.listItem2')}
          </Li>
        </Ul>
      </CollapsibleSection>
      {(['forAdults', 'forChildren'] as const).map((whom) => (
        <CollapsibleSection
          key={whom}
          title={t(`frShared:teletransmission.uploadAttestation.page.${whom}.title`)}
        >
          <ParagraphNext>
            {t.rich(`frShared:teletransmission.uploadAttestation.page.${whom}.content1`)}
          </ParagraphNext>
          <ParagraphNext>
            {t.rich(`frShared:teletransmission.uploadAttestation.page.${whom}.content2`)}
          </ParagraphNext>
        </CollapsibleSection>
      ))}
    </VStack>
  )
}
