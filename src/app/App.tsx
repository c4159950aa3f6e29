import { Text, View } from 'react-native';

export const App = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#060508' }}>
    <Text style={{ color: '#FFFFFF' }}>Storeline</Text>
  </View>
);
