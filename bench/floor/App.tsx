/*
 * Builds the smallest stack-navigation app that the benchmark can start, tap and scroll. `App`
 * registers three screens in one native stack, and the first, `Home`, is what opens. From there a
 * tap leads to `Feed`, and a tap on a post hands that post on to `Detail` as route parameters. The
 * posts are made once when the module loads and there is no network request, so the figures come
 * from the libraries and the drawing.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import * as React from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';

const Stack = createNativeStackNavigator();
/**
 * The content is computed from the index, so runs show the same thousand posts. Likes wrap at 90:
 * index 13 gives 91 % 90 = 1.
 */
const posts = Array.from({ length: 1000 }, (_, i) => ({
  id: String(i + 1),
  text: `第 ${i + 1} 条动态，今天的午餐是一份番茄鸡蛋面和一杯酸奶，味道不错，热量也刚好。`,
  likes: (i * 7) % 90,
}));

/**
 * One tap on 前一天 redraws the whole screen from `day`: going from 30 to 29 turns 1230 into 1229 and
 * the last row from 380 into 369.
 */
function Home() {
  const nav = useNavigation<any>();
  const [day, setDay] = React.useState(30);
  return (
    <View style={{ flex: 1, padding: 16 }}>
      <Text>今日热量 {1200 + day}</Text>
      <Pressable onPress={() => setDay(day - 1)}>
        <Text>前一天</Text>
      </Pressable>
      <Pressable onPress={() => nav.navigate('Feed')}>
        <Text>社区</Text>
      </Pressable>
      {Array.from({ length: 12 }, (_, i) => (
        <View key={i} style={{ flexDirection: 'row', padding: 10 }}>
          <View style={{ width: 40, height: 40, borderRadius: 8, backgroundColor: '#cde' }} />
          <View style={{ flex: 1, marginLeft: 8 }}>
            <Text>
              {day} 日食物 {i}
            </Text>
            <Text>{50 + i * day} 千卡</Text>
          </View>
        </View>
      ))}
    </View>
  );
}
function Feed() {
  const nav = useNavigation<any>();
  return (
    <FlatList
      data={posts}
      keyExtractor={(p) => p.id}
      renderItem={({ item }) => (
        <Pressable
          onPress={() => nav.navigate('Detail', item)}
          style={{ padding: 16, borderBottomWidth: 1, borderColor: '#eee' }}
        >
          <View style={{ flexDirection: 'row' }}>
            <View style={{ width: 36, height: 36, borderRadius: 18, backgroundColor: '#dec' }} />
            <Text style={{ marginLeft: 8 }}>用户 {item.id}</Text>
          </View>
          <Text style={{ marginVertical: 8 }}>{item.text}</Text>
          <View style={{ height: 120, borderRadius: 12, backgroundColor: '#cde' }} />
          <View style={{ flexDirection: 'row', marginTop: 8 }}>
            <Text>赞 {item.likes}</Text>
            <Text style={{ marginLeft: 16 }}>评论</Text>
          </View>
        </Pressable>
      )}
    />
  );
}
/**
 * Needs no lookup, because `Feed` passes the whole post as parameters.
 */
const Detail = ({ route }: any) => (
  <View style={{ padding: 16 }}>
    <Text>详情页 {route.params.id}</Text>
    <Text>{route.params.text}</Text>
  </View>
);

export default function App() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Feed" component={Feed} />
        <Stack.Screen name="Detail" component={Detail} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
