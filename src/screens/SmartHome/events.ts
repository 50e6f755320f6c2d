import type { AnalyticsEvent } from '../../utils/analytics'

export const onPressHubTabEvent: AnalyticsEvent = {
  name: 'view_hub_tab',
  description: 'Resident tapped into the hub tab',
  uiElement: 'SmartHome tab - Hub',
}

export const onChangeNetworkEvent: AnalyticsEvent = {
  name: 'view_hub_tab',
  description: 'Resident tapped Change Network from kabob on the hub card',
  uiElement: 'Hub tab - Change Network',
}

export const onPressConnectToNetworkButtonEvent: AnalyticsEvent = {
  name: 'troubleshooting_hub_tab',
  description: 'Resident tapped Connect to network Button from the Hub Tab on the Hub Card',
  uiElement: 'Hub tab - Connect to Network',
}

export const onPressStartTroubleshootingButtonEvent: AnalyticsEvent = {
  name: 'troubleshooting_hub_tab',
  description: 'Resident tapped Troubleshooting Button from the Hub Tab on the Hub Card',
  uiElement: 'Hub tab - Troubleshooting',
}

export const onPressChatSupport: AnalyticsEvent = {
  name: 'troubleshooting_contact',
  description: 'Resident tapped Chat with Support Button from the Hub Tab on the Hub Card',
  uiElement: 'Hub tab - Chat with Support',
}

export const onPressTroubleshootKBArticleEvent: AnalyticsEvent = {
  name: 'hub_offline_kbarticle',
  description: 'Resident tapped Troubleshoot Button from the Hub Tab on the Hub Card to view a knowledge base article',
  uiElement: 'Hub tab - Troubleshoot KBArticle',
}

export const scenePlayed: AnalyticsEvent = {
  name: 'scenes_tab_execute_scene_pressed',
  description: 'User clicked execute Scene in Smart home tab',
  uiElement: 'Smart home - Play scene',
}

export const sceneAdded: AnalyticsEvent = {
  name: 'scenes_tab_scene_add_pressed',
  description: 'User pressed add scene button in Scenes tab',
  uiElement: 'Add Scene Button',
}

export const sceneEdited: AnalyticsEvent = {
  name: 'scene_edit_start',
  description: 'User tapped kebab to edit scene in Smart home tab',
  uiElement: 'Smart home - Edit scene',
}

export const automationAdded: AnalyticsEvent = {
  name: 'add_automation',
  description: 'User pressed add Automation button in Smart home tab',
  uiElement: 'Smart home - Add Automation',
}

export const automationEdited: AnalyticsEvent = {
  name: 'automation_edit_start',
  description: 'User tapped on an Automation in Smart home tab',
  uiElement: 'Smart home - Edit Automation',
}
