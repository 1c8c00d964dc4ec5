/**
 * Exports Expo's default Metro settings for this folder, passed through withSettings.
 */
const { getDefaultConfig } = require('expo/metro-config');
const withSettings = require('./scripts/bundler/settings');

module.exports = withSettings(getDefaultConfig(__dirname));
