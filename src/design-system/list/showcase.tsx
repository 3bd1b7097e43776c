import { useState } from 'react'
import { Box } from '../box/Box'
import { IconButton } from '../buttons/IconButton'
import type { IconName } from '../icon/glyphs'
import { Example } from '../showcase/Example'
import { Action } from './Action'
import { Collection } from './Collection'
import { Decor, type DecorProps } from './Decor'
import { LabeledValue } from './LabeledValue'
import { List } from './List'
import { ListItem } from './ListItem'
import { ListItemPlaceholder } from './ListItemPlaceholder'
import { SelectOptionItem } from './SelectOptionItem'

const icon = (visual: IconName): DecorProps => ({ type: 'icon', visual, size: 'size32' })
const emoji = (visual: string): DecorProps => ({ type: 'emoji', visual })
const onPress = () => {}
export const photo = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 4"><path d="M0 0h4v4H0z" fill="#c7deff"/><path d="M0 4l2-2 2 2z" fill="#7fca6c"/></svg>')}`

function Rows() {
  const [isOn, setOn] = useState(true)
  const toggle = { type: 'switch', value: isOn, onChange: setOn } as const
  return (
    <Box>
      <ListItem
        title="Icon, amount"
        subtitle="13 March · Camille"
        decorProps={icon('Tooth')}
        optionProps={{ type: 'text', text: '28,00 €' }}
        onPress={onPress}
      />
      <ListItem title="Emoji, caret" subtitle="Frame and lenses" decorProps={emoji('👓')} onPress={onPress} />
      <ListItem
        title="Character, text"
        subtitle="Born in 2016"
        decorProps={{ type: 'plimsy', visual: 'baby', color: 'orange' }}
        optionProps={{ type: 'text', text: 'Change', color: 'action', size: 'size14' }}
        onPress={onPress}
      />
      <ListItem
        title="Avatar, tag"
        subtitle="Family doctor"
        decorProps={{ type: 'avatar', emoji: '🩺' }}
        optionProps={{ type: 'colored_tag', color: 'warning', children: 'To complete' }}
      />
      <ListItem
        title="Chip, spinner"
        subtitle="Two lines"
        subtitle2="below the title"
        decorProps={{ type: 'breakdown_color', color: 'action' }}
        optionProps={{ type: 'spinner' }}
      />
      <ListItem
        title="Illustration, progress"
        decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size32' }}
        optionProps={{ type: 'progress', progress: 0.6, color: 'action' }}
      />
      <ListItem
        title="Thumbnail, icon button"
        decorProps={{ type: 'thumbnail', imageURL: photo }}
        optionProps={{
          type: 'icon_button',
          visual: 'Trash',
          variant: 'secondary',
          accessibilityLabel: 'Delete',
          onPress,
        }}
        onPress={onPress}
      />
      <ListItem
        title="Switch"
        subtitle="Evening reminder"
        decorProps={icon('MoonSleepy')}
        optionProps={toggle}
      />
      <ListItem title="Radio" optionProps={{ type: 'radio', checked: !isOn, onPress: () => setOn(false) }} />
      <ListItem
        title="Small button"
        decorProps={icon('Camera')}
        optionProps={{ type: 'button', buttonLabel: 'Add', onPress }}
      />
      <ListItem
        title="Size md, unfolding"
        size="md"
        aria-expanded={false}
        optionProps={{ type: 'caret', direction: 'down' }}
        onPress={onPress}
      />
    </Box>
  )
}

export default function ListShowcase() {
  return (
    <>
      <Example title="ListItem">
        <Rows />
      </Example>
      <Example title="Variants">
        <Box>
          {(['action', 'negative', 'disabled'] as const).map((variant) => (
            <ListItem
              key={variant}
              title={`Variant ${variant}`}
              subtitle="A second line"
              decorProps={icon('RoundedInfoLine')}
              {...{ variant, onPress }}
            />
          ))}
        </Box>
      </Example>
      <Example title="Action">
        {(['default', 'action', 'negative', 'disabled', 'dashed'] as const).map((variant) => (
          <Action
            key={variant}
            title={`Tile ${variant}`}
            decorProps={emoji('🩺')}
            {...{ variant, onPress }}
          />
        ))}
      </Example>
      <Example title="SelectOptionItem">
        <SelectOptionItem
          title="An invoice"
          subtitle="Paid by you"
          decorProps={icon('Document')}
          onPress={onPress}
        />
        <SelectOptionItem
          title="Selected"
          selected
          hideCaret
          optionProps={{ type: 'icon', visual: 'Tick', variant: 'action' }}
          onPress={onPress}
        />
        <SelectOptionItem title="Centred" centeredText hideCaret onPress={onPress} />
        <SelectOptionItem title="Busy" progress decorProps={icon('Document')} onPress={onPress} />
        <SelectOptionItem
          title="Disabled"
          subtitle="Not in your plan"
          disabled
          decorProps={emoji('👓')}
          onPress={onPress}
        />
      </Example>
      <Example title="Header, divider and placeholders">
        <Box>
          <List.Header title="Reimbursements" actionLabel="See all" onPressAction={onPress} />
          <List.Divider title="This month" subtitle="46,40 €" />
          <ListItemPlaceholder />
          <ListItemPlaceholder backgroundColor="grey" decorProps={false} />
          <ListItemPlaceholder backgroundColor="positive" subtitle={false} />
        </Box>
      </Example>
      <Example title="LabeledValue">
        <Box>
          <LabeledValue label="Frame" value="Round, in light metal" />
          <LabeledValue label="Size" value={52} highlightValue />
          <LabeledValue label="Nobody filled this in" value="" />
        </Box>
      </Example>
      <Example title="Collection">
        <Collection>
          <Collection.Header title="Invoices" label="(1)" />
          <Collection.Item
            title="dentist-march.jpg"
            description="840 kB"
            leftSection={<Decor type="thumbnail" imageURL={photo} />}
            rightSection={
              <IconButton
                visual="Trash"
                variant="secondary"
                accessibilityLabel="Delete the invoice"
                onPress={onPress}
              />
            }
          />
        </Collection>
      </Example>
    </>
  )
}
