// npm runs this after every install.
import { readFileSync, writeFileSync } from 'node:fs'

// The date picker names an iOS module provider that it doesn't implement, so a debug build would open on a red
// screen. The wheels are a component, and need none.
const file = 'node_modules/react-native-date-picker/package.json'
const datePicker = JSON.parse(readFileSync(file, 'utf8'))
delete datePicker.codegenConfig.ios.modulesProvider
writeFileSync(file, `${JSON.stringify(datePicker, null, 2)}\n`)
