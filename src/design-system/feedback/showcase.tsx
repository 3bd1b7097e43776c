import { Button } from '../buttons/Button'
import { TextButton } from '../buttons/TextButton'
import { Emoji } from '../pictures/Emoji'
import { Example } from '../showcase/Example'
import { monochromes, type Monochrome } from '../tokens/colors'
import { Alert } from './Alert'
import { EmptyPlaceholder } from './EmptyPlaceholder'
import { ProgressBar } from './ProgressBar'
import { Tag } from './Tag'
import { Timeline } from './Timeline'

const onPress = () => {}
const statuses = [
  'pending',
  'nextUp',
  'done',
  'doneDiscreet',
  'ongoing',
  'success',
  'warning',
  'error',
] as const

export default function FeedbackShowcase() {
  return (
    <>
      <Example title="Tag" row>
        {(Object.keys(monochromes) as Monochrome[]).map((color) => (
          <Tag key={color} color={color}>
            {color}
          </Tag>
        ))}
        <Tag color="grey" icon="Lock">
          With an icon
        </Tag>
        <Tag icon="Check" />
        <Tag onClose={onPress}>Dental</Tag>
      </Example>
      <Example title="Tag, high contrast" row>
        {(['warning', 'blue', 'pink'] as const).map((color) => (
          <Tag key={color} color={color} highContrast>
            {color}
          </Tag>
        ))}
      </Example>
      <Example title="Alert">
        <Alert
          variant="informative"
          title="Your card arrives tomorrow"
          description="It replaces the old one."
          onClose={onPress}
        />
        <Alert
          variant="positive"
          title="Invoice received"
          description="We’ll write as soon as it’s handled."
        />
        <Alert variant="warning" title="A page is missing" description="Add the back of the prescription.">
          <Button size="sm" onPress={onPress}>
            Add the page
          </Button>
        </Alert>
        <Alert variant="warning" highContrast title="The same in high contrast" />
        <Alert
          variant="negative"
          title="Reimbursement on hold"
          description="Send the invoice to release it."
        />
        <Alert variant="pink" description="A description alone." />
        <Alert color="blue" icon={<Emoji visual="⏳" />}>
          With a picture of its own.
        </Alert>
        <Alert>Without a variant: grey, and no icon.</Alert>
      </Example>
      <Example title="ProgressBar">
        <ProgressBar progress={0} />
        <ProgressBar progress={0.6} />
        <ProgressBar progress={1} />
        <ProgressBar progress={0.4} size="sm" color="action500" />
      </Example>
      <Example title="EmptyPlaceholder">
        <EmptyPlaceholder
          icon={{ visual: 'Document' }}
          title="No documents yet"
          subtitle="Your invoices will appear here."
        >
          <TextButton onPress={onPress}>Send an invoice</TextButton>
        </EmptyPlaceholder>
      </Example>
      <Example title="Timeline">
        <Timeline.Container>
          {statuses.map((status) => (
            <Timeline.Step
              key={status}
              status={status}
              title={status}
              additionalInfo={status === 'success' && '13 March'}
            >
              What happens at this step.
            </Timeline.Step>
          ))}
        </Timeline.Container>
      </Example>
    </>
  )
}
