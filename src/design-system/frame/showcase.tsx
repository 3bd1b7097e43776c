import { Example } from '../showcase/Example'
import { Text } from '../typography/Text'
import { Accordion } from './Accordion'
import { Collapsible } from './Collapsible'
import { Frame } from './Frame'

export default function FrameShowcase() {
  return (
    <>
      <Example title="Frame: alignment and fill">
        <Frame direction="row" gap={2} height={88}>
          {(['top-left', 'middle-center', 'bottom-right'] as const).map((alignment) => (
            <Frame
              key={alignment}
              width="fill"
              alignment={alignment}
              padding={2}
              backgroundColor="grey50"
              borderRadius="size12"
            >
              <Frame width={16} height={16} backgroundColor="action" borderRadius="sizeInfinite" />
            </Frame>
          ))}
        </Frame>
      </Example>
      <Example title="Frame: shadows and borders" row>
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((shadow) => (
          <Frame key={shadow} shadow={shadow} padding={4} borderRadius="size16">
            <Text>{shadow}</Text>
          </Frame>
        ))}
        <Frame shadow="lg" shadowInverted padding={4} borderRadius="topSize24">
          <Text>inverted</Text>
        </Frame>
        <Frame borderType="dashed" padding={4} borderRadius="size16">
          <Text>dashed</Text>
        </Frame>
      </Example>
      <Example title="Accordion">
        <Accordion title="When am I paid?">
          <Text color="grey800">Most claims are paid within two days.</Text>
        </Accordion>
        <Accordion title="Which documents do I need for a stay in hospital?" isOpen>
          <Text color="grey800">The invoice and the admission form.</Text>
        </Accordion>
      </Example>
      <Example title="Collapsible">
        <Collapsible>
          <Collapsible.Trigger>
            {({ open }) => (
              <Text weight="medium" color="action">
                {open ? 'Hide the details' : 'Show the details'}
              </Text>
            )}
          </Collapsible.Trigger>
          <Collapsible.Content>
            <Text color="grey800">We pay what the state leaves over.</Text>
          </Collapsible.Content>
        </Collapsible>
      </Example>
    </>
  )
}
