/*
 * Lines up progress bars and step indicators in several forms. The button moves the first bar, and
 * one indicator gets its props from the hook; the others are given fixed values.
 */
import { Sun } from '@habitra/icons'
import { Button, LinearProgress, StepsIndicator, useStepsIndicator } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

const steps = [{ label: 'Guest' }, { label: 'Entrances' }, { label: 'Dates' }]

/** Its handlers wait, as for a request. */
const wait = () => new Promise((resolve) => setTimeout(resolve, 300))

export default function Progress() {
  // Grows by 50 with no upper limit here, so a third press passes 150 to the bar. Another bar is
  // given 130 from the start.
  const [percent, setPercent] = useState(0)
  // Both handlers return a promise that settles after 300 milliseconds, so there is a time in
  // which a step is under way.
  const indicator = useStepsIndicator({ steps, onPrevious: wait, onNext: wait })
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 32 }}>
      <View style={{ gap: 8 }}>
        <LinearProgress aria-label="Update" progress={percent} />
        <LinearProgress progress={40} color="warningPrimary" transformLabel={(done) => `${done / 20} of 5 rooms`} />
        <LinearProgress progress={100} color="errorPrimary" width={120} />
        <LinearProgress progress={130} completedIcon={Sun} />
        <Button onPress={() => setPercent(percent + 50)}>Go on</Button>
      </View>
      <StepsIndicator {...indicator} includeNavigation />
      <StepsIndicator steps={steps.slice(1)} activeStep={1} showStepNum={false} showStepLabels={false} />
      <StepsIndicator steps={steps} activeStep={1} showFirstSeparator={false} showLastSeparator={false} />
    </ScrollView>
  )
}
