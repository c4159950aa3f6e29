// Puts `connections.kt` into the Android app, which calls it when it starts.
const { copyFileSync } = require('node:fs');
const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
const call = '    app.storeline.setUpConnections()\n';

module.exports = (config) =>
  withMainApplication(config, (project) => {
    const { contents, path } = project.modResults;
    copyFileSync(`${__dirname}/connections.kt`, path.replace('MainApplication', 'Connections'));
    if (contents.includes(call)) return project;
    if (!contents.includes(start)) throw new Error('MainApplication has no onCreate to set up the connections in');
    project.modResults.contents = contents.replace(start, start + call);
    return project;
  });
