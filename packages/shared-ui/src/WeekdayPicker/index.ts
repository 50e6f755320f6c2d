export { WeekdayPicker, type Weekday, type WeekdayPickerProps } from './WeekdayPicker'
