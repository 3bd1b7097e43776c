/*
 * Puts the checkbox, the radio and the switch on one page, alone, in groups and condensed. The
 * page keeps no state: the controls and groups hold their own, starting from `defaultChecked` or
 * `defaultValue` where one is given.
 */
import { Example } from '../showcase/Example'
import { OndrelProvider } from '../theme/OndrelProvider'
import { CheckboxNext } from './CheckboxNext'
import { RadioNext } from './RadioNext'
import { SwitchNext } from './SwitchNext'

/**
 * Made once outside the component, so the provider gets the same object at each render.
 */
const condensed = { density: 'condensed' } as const

/**
 * The grouped checkboxes need their `value`: 'email' is in the group's `defaultValue` and so
 * starts ticked, while 'push' starts empty. A fixed `checked` goes with `disabled`, as nothing
 * here would pass a new value after a press. The box with `indeterminate` keeps its dash, since
 * that prop never changes here. The second radio group starts without a choice, so it shows the
 * error with both rings empty.
 */
export default function NextSelectionShowcase() {
  return (
    <>
      <Example title="CheckboxNext">
        <CheckboxNext label="Off" helpText="A help text" />
        <CheckboxNext label="On" defaultChecked />
        <CheckboxNext label="Some of them" indeterminate />
        <CheckboxNext label="I accept the terms" required error="Accept the terms to go on." />
        <CheckboxNext label="Disabled" disabled />
        <CheckboxNext label="Disabled and on" disabled checked />
        <CheckboxNext.Group label="Remind me by" defaultValue={['email']} orientation="horizontal">
          <CheckboxNext label="Email" value="email" />
          <CheckboxNext label="Notification" value="push" />
        </CheckboxNext.Group>
      </Example>
      <Example title="RadioNext">
        <RadioNext.Group label="Who is it for?" helpText="Choose one person" defaultValue="me" required>
          <RadioNext label="Me" value="me" />
          <RadioNext label="My partner" value="partner" disabled />
          <RadioNext label="My child" value="child" helpText="Up to the age of 25" />
        </RadioNext.Group>
        <RadioNext.Group label="Was it an accident?" orientation="horizontal" error="Choose an answer.">
          <RadioNext label="Yes" value="yes" />
          <RadioNext label="No" value="no" />
        </RadioNext.Group>
      </Example>
      <Example title="SwitchNext">
        <SwitchNext label="Switched off" helpText="A help text" />
        <SwitchNext label="Label first" reversed defaultChecked />
        <SwitchNext label="Out of reach" disabled checked />
      </Example>
      <Example title="Condensed">
        <OndrelProvider themeOverride={condensed}>
          <CheckboxNext label="Small box" helpText="A help text" defaultChecked />
          <RadioNext.Group label="Small rings" orientation="horizontal" defaultValue="month">
            <RadioNext label="Monthly" value="month" />
            <RadioNext label="Yearly" value="year" />
          </RadioNext.Group>
        </OndrelProvider>
      </Example>
    </>
  )
}
