/*
 * Demo page for the list components: rows with each kind of picture and several kinds of option,
 * the two variants other than the default, and a header with a divider. The handlers do nothing;
 * they are there because a row becomes a button, and gets its caret, only when it has one.
 */
import { Box } from '../../box/Box'
import type { IconName } from '../../icon/glyphs'
import { Example } from '../../showcase/Example'
import type { DecorProps } from '../pictures/Decor'
import { List } from './List'
import { ListItem } from './ListItem'

/**
 * Builds the picture props that several rows share, so that their icons have one size.
 */
const icon = (visual: IconName): DecorProps => ({ type: 'icon', visual, size: 'size32' })
/**
 * One handler for rows, icon button and header link alike.
 */
const onClick = () => {}

/**
 * The amount row is a button as a whole, as a text option is no control. In the icon button row,
 * Delete stands beside the row's button instead. The avatar and swatch rows have no onClick, so
 * they show neither caret nor button. In the variants, both rows receive the handler, yet the
 * disabled one drops it and its caret.
 */
export default function WebListShowcase() {
  return (
    <>
      <Example title="ListItem">
        <Box>
          <ListItem
            title="Icon, amount"
            subtitle="13 March · Camille"
            decorProps={icon('Tooth')}
            optionProps={{ type: 'text', text: '28,00 €' }}
            onClick={onClick}
          />
          <ListItem
            title="Emoji, caret"
            subtitle="Frame and lenses"
            decorProps={{ type: 'emoji', visual: '👓', size: 'size32' }}
            onClick={onClick}
          />
          <ListItem
            title="Avatar, tag"
            subtitle="Family doctor"
            decorProps={{ type: 'avatar', withBadge: true }}
            optionProps={{ type: 'colored_tag', color: 'warning', children: 'To complete' }}
          />
          <ListItem
            title="Swatch, spinner"
            decorProps={{ type: 'breakdown_color', color: 'indigo' }}
            optionProps={{ type: 'spinner' }}
          />
          <ListItem
            title="Icon button"
            subtitle="invoice-march.pdf"
            decorProps={icon('Document')}
            optionProps={{ type: 'icon_button', icon: 'Trash', label: 'Delete', onClick }}
            onClick={onClick}
          />
          <ListItem
            title="What is wrong"
            subtitle="Bank account"
            errors={['The account’s number is too short.', 'The holder’s name is missing.']}
            decorProps={icon('Bank')}
            onClick={onClick}
          />
        </Box>
      </Example>
      <Example title="Variants">
        <Box>
          {(['action', 'disabled'] as const).map((variant) => (
            <ListItem
              key={variant}
              title={`Variant ${variant}`}
              subtitle="A second line"
              decorProps={icon('RoundedInfoLine')}
              {...{ variant, onClick }}
            />
          ))}
        </Box>
      </Example>
      <Example title="Header and divider">
        <Box>
          <List.Header title="Reimbursements" actionLabel="See all" onClickAction={onClick} />
          <List.Divider title="This month" subtitle="46,40 €" />
        </Box>
      </Example>
    </>
  )
}
