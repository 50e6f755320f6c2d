export { HStack, Stack, VStack, type StackProps } from './Stack'
